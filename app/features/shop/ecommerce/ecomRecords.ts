/*
 * Converts shop products, cart items and navigation routes into the records that the analytics
 * layer takes. Products and prices go through shared helpers, so a product page and a cart item
 * report the same fields. Payload values are turned into strings on the way.
 */
import type { ShopCartProductItemResponse, ShopCartProductResponse } from '@/api/shop/cartRecords';
import type {
  EcommerceCartItem,
  EcommerceOrder,
  EcommercePrice,
  EcommerceProduct,
  EcommerceReferrer,
  EcommerceScreen,
} from '@/platform/analytics/types';
import { rubleCode } from '@/services/constants/characters';

export type EcomPriceDto = EcommercePrice;
export type EcomProductDto = EcommerceProduct;
export type EcomScreen = EcommerceScreen;
export type EcomReferrer = EcommerceReferrer;
export type EcomCartItemDto = EcommerceCartItem;
export type EcomOrder = EcommerceOrder;

export interface EcomRoute {
  name: string;
  params?: object;
}

type Product = ShopCartProductItemResponse & { id: string };

const toPrice = (amount: number): EcomPriceDto => ({ amount: { amount, unit: rubleCode } });

/**
 * `== null` matches null and undefined but not 0, so a free gift still reports a price.
 */
export const getEcomPriceDto = (amount: number | null | undefined) =>
  amount == null ? undefined : toPrice(amount);

/**
 * The caller's `payload` is spread first, so it can add fields but can't replace the id, bonuses
 * or quantity.
 */
const toProduct = (product: Product, payload?: Record<string, string>): EcomProductDto => ({
  name: product.name,
  actualPrice: getEcomPriceDto(product.price),
  originalPrice: getEcomPriceDto(product.oldPrice),
  // The native SDK rejects products without a `sku`.
  sku: product.vendorCode ?? '',
  payload: {
    ...payload,
    id: String(product.id),
    bonusesPercent: String(product.bonusesPercent),
    quantity: String(product.quantity),
  },
});

export const getEcomProductDto = (product: Product | undefined, payload?: Record<string, string>) =>
  product && toProduct(product, payload);

/**
 * With this overload a caller that surely has a route needs no undefined check on the result.
 */
export function getEcomScreen(route: EcomRoute): EcomScreen;
export function getEcomScreen(route: EcomRoute | undefined): EcomScreen | undefined;
export function getEcomScreen(route: EcomRoute | undefined): EcomScreen | undefined {
  if (!route) return undefined;
  // Null passes this filter and, as its `typeof` is 'object', becomes the text 'null' through
  // `JSON.stringify`.
  const entries = Object.entries(route.params ?? {})
    .filter(([, value]) => value !== undefined && typeof value !== 'function')
    .map(([key, value]) => [key, typeof value === 'object' ? JSON.stringify(value) : String(value)]);
  // Spreading `false` adds nothing, so without entries the `payload` key is absent instead of
  // empty.
  return { name: route.name, ...(entries.length > 0 && { payload: Object.fromEntries(entries) }) };
}

/**
 * The id of the cart row is spread last and replaces an id inside `product`.
 */
export const getEcomCartItemDto = (
  { id, price, product }: ShopCartProductResponse,
  quantity: number,
  referrer?: EcomReferrer,
): EcomCartItemDto => ({ price: toPrice(price), product: toProduct({ ...product, id }), quantity, referrer });
