import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';

import { formatMindboxPhone } from './mindboxFormats';

/** The user as custom fields of a marketing operation; all undefined for a guest. */
export function getUserMarketingFields(user: TokenClaims | null | undefined) {
  const traits = user?.ext;
  return {
    email: traits?.email,
    name: traits?.first_name,
    patronymic: traits?.middle_name,
    phone: formatMindboxPhone(traits?.phone),
    surname: traits?.last_name,
  };
}
