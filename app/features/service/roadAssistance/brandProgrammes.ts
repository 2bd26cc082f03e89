import { AssistantCardProviderEnum } from '@/api/users/enumerations';
import type { VidodCardResponse } from '@/api/users/userCarRecords';
import { buildConfig } from '@/services/config/buildConfig';
import { BrandCodesEnum, BrandNames } from '@/services/constants/brands';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

const programmes = {
  arvel: {
    name: BrandConfigEnum.Arvel,
    phone: 'REACT_VIDOD_ARVEL_PHONE',
    content: 'arvelContent',
    description: 'arvelDescription',
  },
  lunaro: {
    name: BrandConfigEnum.Lunaro,
    phone: 'REACT_VIDOD_LUNARO_PHONE',
    content: 'lunaroContent',
    description: 'lunaroDescription',
  },
  tavrin: {
    name: BrandConfigEnum.Tavrin,
    phone: 'REACT_VIDOD_TAVRIN_PHONE',
    content: 'tavrinContent',
    description: 'tavrinDescription',
  },
} as const;

/** The motor club's programme. The brand code is a string if it comes from a link. Arvel's for unknown brands. */
export function getBrandProgramme(brand: number | string | undefined) {
  const known = Object.values(programmes).find(({ name }) => name === BrandNames[Number(brand)]);
  const { name, phone, content, description } = known ?? programmes.arvel;
  return {
    name,
    /** For unknown brands the disclaimer contains Tavrin, although the programme is Arvel's. */
    disclaimerName: known?.name ?? BrandConfigEnum.Tavrin,
    phone: buildConfig[phone],
    termsSlug: `${name}_assistance`,
    /** Keys of the translations. */
    content,
    description,
  };
}

/** These cars can have a card of the premium programme instead of the motor club's. */
export const isPremiumBrand = (brand: number | string | undefined) =>
  [BrandCodesEnum.Lunaro, BrandCodesEnum.Tavrin].includes(Number(brand));

const premiumLine = { name: 'ZIRIR ASSISTANCE', phone: buildConfig.REACT_ZIRIR_PHONE };

/** The hotlines for a car. While its card is unknown, includes all providers that may have issued it. */
export function getHotLines(brand: number | string | undefined, card?: VidodCardResponse | null) {
  if (card?.provider === AssistantCardProviderEnum.Zirir) return [premiumLine];
  const clubLine = { name: 'РАМК', phone: getBrandProgramme(brand).phone };
  return card === undefined && isPremiumBrand(brand) ? [premiumLine, clubLine] : [clubLine];
}
