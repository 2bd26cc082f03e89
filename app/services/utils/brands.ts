import { BrandCodesEnum, LsBrandEnvEnum } from '@/services/constants/brands';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { lookUp } from './lookUp';

/** The dealer system's code for the app's main brands: whatever is not the second brand counts as the first. */
export const getBrandCodeFromConfig = (brand?: string | null): BrandCodesEnum =>
  brand === BrandConfigEnum.Lunaro ? BrandCodesEnum.Lunaro : BrandCodesEnum.Arvel;

/** The word by which requests to the dealer system name this brand; the first brand's when it has none. */
export const getLSBrandEnv = (brand?: string | null): string =>
  lookUp(LsBrandEnvEnum, brand) || LsBrandEnvEnum[BrandConfigEnum.Arvel];
