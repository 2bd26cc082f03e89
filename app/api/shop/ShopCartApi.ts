import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

import type {
  ShopCartCheckResponse,
  ShopCartProductDto,
  ShopCartResponse,
  UpdShopCartProductDto,
} from './cartRecords';

/**
 * Without a cart's id a signed-in user reaches the own cart; a guest gets a new one, whose id the later calls must
 * name.
 */
export class ShopCartApi extends defineApi('ShopCartApi', '/shop', {
  shopCartControllerGetProduct: op<[id?: string], ShopCartResponse>(
    'GET',
    '/v1/cart',
    [query('id')],
    'secured',
  ),
  /** An empty list when the cart can be ordered as it is. */
  shopCartControllerCheckCart: op<[id?: string], ShopCartCheckResponse[]>(
    'GET',
    '/v1/cart/check-cart',
    [query('id')],
    'secured',
  ),
  /** Sets the number of pieces; adds the product when it is not there yet. */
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
