import type { TokenClaims } from '@/services/auth/tokens/tokenClaims';

import { formatMindboxPhone } from './mindboxFormats';

/** Who the user is, as the custom fields of an operation name it; all absent for a guest. */
export const getUserMarketingFields = (user: TokenClaims | null | undefined) => ({
  email: user?.ext.email,
  name: user?.ext.first_name,
  patronymic: user?.ext.middle_name,
  phone: formatMindboxPhone(user?.ext.phone),
  surname: user?.ext.last_name,
});
