import { BrandCodesEnum, LsBrandEnvEnum } from '@/services/constants/brands';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { lookUp } from './lookUp';

/** The brand code in the dealer system. All brands other than Lunaro count as Arvel. */
export const getBrandCodeFromConfig = (brand?: string | null): BrandCodesEnum =>
  brand === BrandConfigEnum.Lunaro ? BrandCodesEnum.Lunaro : BrandCodesEnum.Arvel;

/** The brand name in requests to the dealer system. Default: Arvel. */
export const getLSBrandEnv = (brand?: string | null): string =>
  lookUp(LsBrandEnvEnum, brand) || LsBrandEnvEnum[BrandConfigEnum.Arvel];
