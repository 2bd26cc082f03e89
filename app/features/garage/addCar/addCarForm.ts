import type { TokenTraits } from '@/services/auth/tokens/tokenClaims';
import type { FileValue } from '@/ui/media/uploads/useAttachments';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

export interface AddCarValues {
  brand: BrandConfigEnum;
  vIN: string;
  /** Last, first and middle name. */
  name1: string;
  name2: string;
  name3: string;
  contactPhone: string;
  email: string;
  /** Photos of the front and back of the registration certificate. */
  file1: FileValue | FileValue[] | null;
  file2: FileValue | FileValue[] | null;
  agree: boolean;
}

export const getAddCarDefaults = (user: TokenTraits = {}): AddCarValues => ({
  brand: BrandConfigEnum.Arvel,
  vIN: '',
  name1: user.last_name ?? '',
  name2: user.first_name ?? '',
  name3: user.middle_name ?? '',
  contactPhone: user.phone ?? '',
  email: user.email ?? '',
  file1: null,
  file2: null,
  agree: false,
});
