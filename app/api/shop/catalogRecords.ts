import type { ImageResponse } from '@/api/client/ImageResponse';

import type {
  ShopCatalogFilterBodyDtoTabsEnum,
  ShopFilterResponseTypeEnum,
  ShopProductResponseTabsEnum,
  ShopProductResponseTypeEnum,
} from './enumerations';

// All prices of the shop are in roubles.

export interface ShopCatalogFilterRange {
  from: number | null;
  to: number | null;
}

/**
 * The other properties are the selected filters, by the `code` of a `ShopFilterResponse`: a boolean, the ids
 * of the selected options, or a range.
 */
export interface ShopCatalogFilterBodyDto {
  [code: string]: boolean | string | string[] | ShopCatalogFilterRange | undefined;
  rootCategoryIds?: string[];
  rootCategoryId?: string;
  tabs?: ShopCatalogFilterBodyDtoTabsEnum[];
  /** Search text. */
  name?: string;
  categoryIds?: string[];
}

export interface ShopCatalogFilterDto {
  filter: ShopCatalogFilterBodyDto;
}

export interface ShopProductResponse {
  id: string;
  /** May contain HTML entities. */
  name: string;
  price: number;
  oldPrice?: number;
  vendorCode?: string;
  quantity: number;
  /** The part of the price that can be paid with bonuses, from 0 to 100 per cent. */
  bonusesPercent: number;
  mainPhoto?: ImageResponse;
  photos?: ImageResponse[];
  /** Popular products have one of these values. */
  tabs?: ShopProductResponseTabsEnum[];
  type: ShopProductResponseTypeEnum;
  properties?: { name: string; value: string }[];
  /** HTML. */
  description?: string;
}

export interface ShopFilterResponse {
  /** The key of the filter in `ShopCatalogFilterBodyDto`. */
  code: string;
  /** Only in Russian. */
  name: string;
  type: ShopFilterResponseTypeEnum;
  /** Options of a checkbox or colour filter. */
  value?: ShopFilterOption[];
}

export interface ShopFilterOption {
  id: string;
  name: string;
  disabled?: boolean;
}

export interface ShopTreeCategoryResponse {
  id: string;
  name: string;
  children: ShopTreeCategoryResponse[];
}
