import { useMutation, useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';

import type { ShopCartResponse } from '@/api/shop/cartRecords';
import { getSessionSignal } from '@/services/auth/tokens/session';
import { useAuth } from '@/services/auth/useAuth';
import { ShopCartApi } from '@/services/backend/registry/shop';
import { getStatus } from '@/services/errors/apiErrorBody';
import { whileOnline } from '@/services/query/whileOnline';
import { convertArrayToRecord } from '@/services/utils/values';

import { type CartEdit, applyCartEdit } from './cartEdits';
import { createCartOperations } from './cartOperations';
import { GuestCart } from './GuestCart';
import { CartContext } from './useCart';
import { CART_EDIT_KEY, listCartEdits, useShopCartQuery } from '../queries/cartQueries';
import { getShopCartQueryKey } from '../queries/keys';

const isUnknownCart = (failure: unknown) => [404, 410].includes(getStatus(failure) ?? 0);

function sendEdit(edit: CartEdit, id: string | undefined) {
  if (edit.kind === 'clear') return ShopCartApi.shopCartControllerDeleteCartProducts({ id });
  return ShopCartApi.shopCartControllerUpdateCartProduct(
    { productId: edit.productId, count: edit.count },
    id,
  );
}

/** Guests have a cart id, stored on the device. For signed-in users, the service finds the cart by the token. */
export function CartProvider({ children }: PropsWithChildren) {
  const client = useQueryClient();
  const { isAuth } = useAuth();
  const [guestCart] = useState(() => new GuestCart(client));
  const guestId = useSyncExternalStore(guestCart.subscribe, guestCart.getId);
  const cartId = isAuth ? undefined : guestId;
  const { data: cart, error } = useShopCartQuery(cartId);

  useEffect(() => {
    if (isAuth) {
      if (guestId) guestCart.forget();
    } else if (guestId && isUnknownCart(error)) {
      // The cached response contains the id of the deleted cart, which would be stored again.
      client.removeQueries({ queryKey: getShopCartQueryKey() });
      guestCart.forget();
    } else if (isAuth === false && cart?.id && String(cart.id) !== guestId && guestId === guestCart.getId()) {
      guestCart.adopt(cart);
    }
  }, [client, guestCart, isAuth, guestId, cart, error]);

  const emptying = useRef<Promise<unknown>>(undefined);
  const { mutateAsync: send } = useMutation({
    mutationKey: CART_EDIT_KEY,
    mutationFn: async (edit: CartEdit) => {
      const id = isAuth ? undefined : await guestCart.requireId();
      const exactCart = { queryKey: getShopCartQueryKey(id), exact: true };
      const session = getSessionSignal();
      // An emptying of the cart would also remove what is added while it is on its way.
      const sending = Promise.resolve(emptying.current).then(() => {
        if (session.aborted) throw new Error('The user has left');
        return sendEdit(edit, id);
      });
      if (edit.kind === 'clear') emptying.current = sending.catch(() => undefined);
      try {
        await sending;
      } catch (failure) {
        // Without a response, the edit may still have been applied.
        void client.invalidateQueries(exactCart);
        throw failure;
      }
      // Cancel running fetches: they may have started before the edit and would undo it.
      await client.cancelQueries(exactCart);
      client.setQueryData<ShopCartResponse>(
        exactCart.queryKey,
        (known) => known && applyCartEdit(known, edit),
      );
      await whileOnline(client.invalidateQueries(exactCart));
    },
  });

  const value = useMemo(() => {
    const items = convertArrayToRecord({ array: cart?.products, keySelector: ({ id }) => id });
    const getLines = () => {
      const known = client.getQueryData<ShopCartResponse>(getShopCartQueryKey(cartId));
      return (known && listCartEdits(client).reduce(applyCartEdit, known).products) ?? [];
    };
    return { cartId, items, ...createCartOperations(items, send, getLines) };
  }, [client, cartId, cart, send]);

  return <CartContext.Provider value={value}>{children}</CartContext.Provider>;
}
