import type { ShopProductResponse } from './catalogRecords';
import type { ShopCartCheckResponseTypeEnum, ShopCartProductResponseTypeEnum } from './enumerations';

export interface ShopCartResponse {
  id: string;
  products: ShopCartProductResponse[];
}

export interface ShopCartProductResponse {
  /** Of the product. */
  id: string;
  count: number;
  /** Of one piece. */
  price: number;
  type: ShopCartProductResponseTypeEnum;
  bonusesPercent: number;
  product: ShopCartProductItemResponse;
}

export type ShopCartProductItemResponse = Pick<
  ShopProductResponse,
  'name' | 'price' | 'oldPrice' | 'quantity' | 'mainPhoto' | 'bonusesPercent' | 'type' | 'vendorCode'
>;

/** What keeps the cart from being ordered as it is. */
export interface ShopCartCheckResponse {
  /** Of the product. */
  id: string;
  type: ShopCartCheckResponseTypeEnum;
  /** What the cart holds and what holds now: prices or bonus percentages, as the type says. */
  value?: { ref: number; new: number };
}

export interface UpdShopCartProductDto {
  productId: string;
  /** The new number of pieces; 0 removes the product. */
  count: number;
}

export interface ShopCartProductDto {
  /** Id of a guest's cart. */
  id?: string;
}
