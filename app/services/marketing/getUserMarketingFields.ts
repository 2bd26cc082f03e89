import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';

import { formatMindboxPhone } from './mindboxFormats';

/** The user as custom fields of a marketing operation; all undefined for a guest. */
export const getUserMarketingFields = (user: TokenClaims | null | undefined) => ({
  email: user?.ext.email,
  name: user?.ext.first_name,
  patronymic: user?.ext.middle_name,
  phone: formatMindboxPhone(user?.ext.phone),
  surname: user?.ext.last_name,
});
