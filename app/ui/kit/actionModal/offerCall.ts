import { dial } from '@/navigation/openLink';
import { prettifyPhone } from '@/services/utils/phones';

import type { ActionModalOptions } from './actionModalTypes';

/** For a dialog about a request that may not have arrived: whom to ask, if the number is known. */
export const offerCall = (
  phone: string | null | undefined,
): Pick<ActionModalOptions, 'hyperText' | 'onHyperTextPress'> =>
  phone ? { hyperText: prettifyPhone(phone), onHyperTextPress: () => dial(phone) } : {};
