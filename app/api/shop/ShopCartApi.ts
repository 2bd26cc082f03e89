import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

import type {
  ShopCartCheckResponse,
  ShopCartProductDto,
  ShopCartResponse,
  UpdShopCartProductDto,
} from './cartRecords';

/**
 * Without a cart id, a signed-in user gets their own cart, and a guest a new one. Later requests of a guest
 * must contain its id.
 */
export class ShopCartApi extends defineApi('ShopCartApi', '/shop', {
  shopCartControllerGetProduct: op<[id?: string], ShopCartResponse>(
    'GET',
    '/v1/cart',
    [query('id')],
    'secured',
  ),
  /** Empty if the cart can be ordered. */
  shopCartControllerCheckCart: op<[id?: string], ShopCartCheckResponse[]>(
    'GET',
    '/v1/cart/check-cart',
    [query('id')],
    'secured',
  ),
  /** Sets the number of pieces. Adds the product if it is not in the cart. */
  shopCartControllerUpdateCartProduct: op<[updShopCartProductDto: UpdShopCartProductDto, id?: string]>(
    'PATCH',
    '/v1/cart',
    [query('id'), json('updShopCartProductDto', 'required')],
    'secured',
  ),
  shopCartControllerDeleteCartProducts: op<[shopCartProductDto: ShopCartProductDto]>(
    'DELETE',
    '/v1/cart',
    [json('shopCartProductDto', 'required')],
    'secured',
  ),
}) {}
