import { buildConfig } from '@/services/config/buildConfig';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

/** Brand codes of the dealer system. */
export enum BrandCodesEnum {
  Arvel = 301,
  Lunaro = 302,
  Tavrin = 340,
}

/** The theme of each brand code. The brand 201 has no theme. */
export const BrandNames: Readonly<Record<number, BrandConfigEnum | ''>> = {
  201: '',
  [BrandCodesEnum.Arvel]: BrandConfigEnum.Arvel,
  [BrandCodesEnum.Lunaro]: BrandConfigEnum.Lunaro,
  [BrandCodesEnum.Tavrin]: BrandConfigEnum.Tavrin,
};

/** The brand names in requests to the dealer system. */
export const LsBrandEnvEnum: Readonly<Record<BrandConfigEnum, string>> = {
  [BrandConfigEnum.Arvel]: buildConfig.REACT_LS_ARVEL_GUEST_SLUG,
  [BrandConfigEnum.Lunaro]: buildConfig.REACT_LS_LUNARO_GUEST_SLUG,
  [BrandConfigEnum.Tavrin]: buildConfig.REACT_LS_TAVRIN_GUEST_SLUG,
};
