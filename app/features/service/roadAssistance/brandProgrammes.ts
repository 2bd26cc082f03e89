import { buildConfig } from '@/services/config/buildConfig';
import { BrandNames } from '@/services/constants/brands';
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

/** The club's programme for a brand code, which a link carries as text. An unknown brand gets Arvel's. */
export function getBrandProgramme(brand: number | string | undefined) {
  const known = Object.values(programmes).find(({ name }) => name === BrandNames[Number(brand)]);
  const { name, phone, content, description } = known ?? programmes.arvel;
  return {
    name,
    /** The disclaimer alone calls an unknown brand by the third one's name. */
    disclaimerName: known?.name ?? BrandConfigEnum.Tavrin,
    phone: buildConfig[phone],
    termsSlug: `${name}_assistance`,
    /** Keys of the texts. */
    content,
    description,
  };
}
