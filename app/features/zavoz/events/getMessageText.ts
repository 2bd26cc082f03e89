import { localizedStrings } from '@/services/locale/localizedStrings';
import { lookUpText } from '@/services/locale/lookUpText';

/** The text of a message code of the unit; the code itself where there is none. */
export const getMessageText = (code: string): string =>
  lookUpText(localizedStrings.telematics.messageCodes, code) ?? code;
