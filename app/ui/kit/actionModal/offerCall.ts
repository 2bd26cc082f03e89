import { dial } from '@/navigation/openLink';
import { prettifyPhone } from '@/services/utils/phones';

import type { ActionModalOptions } from './actionModalTypes';

/** For dialogs about an unconfirmed request: a link that calls the dealer, if the number is known. */
export const offerCall = (
  phone: string | null | undefined,
): Pick<ActionModalOptions, 'hyperText' | 'onHyperTextPress'> =>
  phone ? { hyperText: prettifyPhone(phone), onHyperTextPress: () => dial(phone) } : {};
