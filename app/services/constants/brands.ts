import { buildConfig } from '@/services/config/buildConfig';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

/** The dealer system's codes of the brands. */
export enum BrandCodesEnum {
  Arvel = 301,
  Lunaro = 302,
  Tavrin = 340,
}

/** Theme brand of each brand code; 201 is a brand without a theme. */
export const BrandNames: Readonly<Record<number, BrandConfigEnum | ''>> = {
  201: '',
  [BrandCodesEnum.Arvel]: BrandConfigEnum.Arvel,
  [BrandCodesEnum.Lunaro]: BrandConfigEnum.Lunaro,
  [BrandCodesEnum.Tavrin]: BrandConfigEnum.Tavrin,
};

/** The word by which requests to the dealer system name a brand. */
export const LsBrandEnvEnum: Readonly<Record<BrandConfigEnum, string>> = {
  [BrandConfigEnum.Arvel]: buildConfig.REACT_LS_ARVEL_GUEST_SLUG,
  [BrandConfigEnum.Lunaro]: buildConfig.REACT_LS_LUNARO_GUEST_SLUG,
  [BrandConfigEnum.Tavrin]: buildConfig.REACT_LS_TAVRIN_GUEST_SLUG,
};
