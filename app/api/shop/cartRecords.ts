import type { ShopProductResponse } from './catalogRecords';
import type { ShopCartCheckResponseTypeEnum, ShopCartProductResponseTypeEnum } from './enumerations';

export interface ShopCartResponse {
  id: string;
  products: ShopCartProductResponse[];
}

export interface ShopCartProductResponse {
  /** Product id. */
  id: string;
  count: number;
  /** Price of one piece. */
  price: number;
  type: ShopCartProductResponseTypeEnum;
  bonusesPercent: number;
  product: ShopCartProductItemResponse;
}

export type ShopCartProductItemResponse = Pick<
  ShopProductResponse,
  'name' | 'price' | 'oldPrice' | 'quantity' | 'mainPhoto' | 'bonusesPercent' | 'type' | 'vendorCode'
>;

export interface ShopCartCheckResponse {
  /** Product id. */
  id: string;
  type: ShopCartCheckResponseTypeEnum;
  /** The old value (in the cart) and the new one. Depending on the type, prices or bonus percentages. */
  value?: { ref: number; new: number };
}

export interface UpdShopCartProductDto {
  productId: string;
  /** The new number of pieces. 0 removes the product. */
  count: number;
}

export interface ShopCartProductDto {
  /** Id of a guest's cart. */
  id?: string;
}
