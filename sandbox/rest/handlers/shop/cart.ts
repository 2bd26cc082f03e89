/*
 * Shows, checks, changes and empties shop carts, for guests as well as users. Every request gets
 * its cart from `findCart` and then reads or changes it.
 */
import type { ShopCartProductDto, UpdShopCartProductDto } from '@/api/shop/cartRecords';
import { ShopCartApi } from '@/api/shop/ShopCartApi';

import { refuse } from '../../../Refusal';
import { checkCart, findCart, setCartCount, toCartResponse } from '../../carts';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, openToGuests } from '../../routing/handler';

export const handlers = handlersFor(ShopCartApi, {
  shopCartControllerGetProduct: openToGuests((call) => {
    // An id that no cart has is passed on as undefined, like a missing one.
    const known = call.world.carts.find(({ id }) => id === call.query.get('id'));
    return toCartResponse(call.world, findCart(call, known?.id));
  }),
  shopCartControllerCheckCart: openToGuests((call) =>
    checkCart(call.world, findCart(call, call.query.get('id'))),
  ),
  shopCartControllerUpdateCartProduct: openToGuests((call) => {
    // A missing count becomes NaN and fails the integer test. Zero is allowed; -1 and 1.5 are
    // refused.
    const { productId, count = NaN } = readRecord<UpdShopCartProductDto>(call.body);
    if (!Number.isInteger(count) || count < 0)
      refuse(400, 'bad_request', 'The count must be a whole number.');
    setCartCount(call.world, findCart(call, call.query.get('id')), productId, count);
  }),
  shopCartControllerDeleteCartProducts: openToGuests((call) => {
    // The id comes from the body here. The cart stays, only its lines go.
    findCart(call, readRecord<ShopCartProductDto>(call.body).id).lines = [];
  }),
});
