import type { ImageResponse } from '@/api/client/ImageResponse';

import type {
  ShopCatalogFilterBodyDtoTabsEnum,
  ShopFilterResponseTypeEnum,
  ShopProductResponseTabsEnum,
  ShopProductResponseTypeEnum,
} from './enumerations';

// Prices are in roubles throughout the shop.

export interface ShopCatalogFilterRange {
  from: number | null;
  to: number | null;
}

/**
 * Besides the fixed members one for each applied `ShopFilterResponse`, named by its code: a flag, the ids of the
 * chosen options or a range.
 */
export interface ShopCatalogFilterBodyDto {
  [code: string]: boolean | string | string[] | ShopCatalogFilterRange | undefined;
  rootCategoryIds?: string[];
  rootCategoryId?: string;
  tabs?: ShopCatalogFilterBodyDtoTabsEnum[];
  /** Search text. */
  name?: string;
  /** Ids of sub-categories. */
  categoryIds?: string[];
}

export interface ShopCatalogFilterDto {
  filter: ShopCatalogFilterBodyDto;
}

export interface ShopProductResponse {
  id: string;
  /** May hold HTML character references. */
  name: string;
  price: number;
  /** Before a reduction. */
  oldPrice?: number;
  vendorCode?: string;
  /** Pieces in stock. */
  quantity: number;
  /** Share of the price that bonuses may pay, 0 to 100. */
  bonusesPercent: number;
  mainPhoto?: ImageResponse;
  photos?: ImageResponse[];
  /** Either value marks a popular product. */
  tabs?: ShopProductResponseTabsEnum[];
  type: ShopProductResponseTypeEnum;
  properties?: { name: string; value: string }[];
  /** HTML text. */
  description?: string;
}

export interface ShopFilterResponse {
  /** Key of the filter's value in `ShopCatalogFilterBodyDto`. */
  code: string;
  /** Russian only. */
  name: string;
  type: ShopFilterResponseTypeEnum;
  /** The options of a checkbox group or a colour filter. */
  value?: ShopFilterOption[];
}

export interface ShopFilterOption {
  id: string;
  name: string;
  /** Cannot be chosen at present. */
  disabled?: boolean;
}

export interface ShopTreeCategoryResponse {
  id: string;
  name: string;
  children: ShopTreeCategoryResponse[];
}
