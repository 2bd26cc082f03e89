import { localizedStrings } from '@/services/locale/localizedStrings';
import { lookUpText } from '@/services/locale/lookUpText';

/** Returns the code itself if it has no text. */
export const getMessageText = (code: string): string =>
  lookUpText(localizedStrings.telematics.messageCodes, code) ?? code;
