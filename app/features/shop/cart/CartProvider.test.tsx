/*
 * Runs the real `CartProvider` and query client against a small cart service kept in memory. Reads
 * answer at once, but edits hang until a test settles them through `finishEdit`, which makes it
 * possible to fix the order of overlapping edits. The tests compare three things: the items that
 * the hook shows, the stored cart id and the contents of `carts`.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import type { PropsWithChildren } from 'react';

import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import { changeSession } from '@/services/auth/tokens/session';
import { ShopCartApi } from '@/services/backend/registry/shop';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { toCartLine } from './cartEdits';
import { CartProvider } from './CartProvider';
import { useCart } from './useCart';

/**
 * Jest lifts `jest.mock` above the imports and lets a factory refer to outer variables only if
 * their names start with "mock". The value is read at each call of `useAuth`, so a test can change
 * it between renders. Null means that it is not known yet whether the user is signed in.
 */
let mockIsAuth: boolean | null;
jest.mock('@/services/auth/useAuth', () => ({ useAuth: () => ({ isAuth: mockIsAuth }) }));
jest.mock('@/services/backend/registry/shop', () => ({
  ShopCartApi: {
    shopCartControllerGetProduct: jest.fn(),
    shopCartControllerUpdateCartProduct: jest.fn(),
    shopCartControllerDeleteCartProducts: jest.fn(),
  },
}));

const { CART_ID } = GeneralStorageKeysEnum;
const product = (id: string): ShopProductResponse => ({
  id,
  name: id,
  price: 100,
  quantity: 3,
  bonusesPercent: 0,
  type: 'product',
});

/** Product ids by cart id. */
let carts: Record<string, string[]>;
/** By product id, or "all" for the whole cart: resolves the edit request, or rejects it with `failure`. */
let finishEdit: Record<string, (failure?: Error) => void>;

// Each test starts with two carts, so the first one created gets the id "new-2".
beforeEach(() => {
  storage.general.clearAll();
  mockIsAuth = null;
  carts = { kept: ['mug'], own: ['cap'] };
  finishEdit = {};
  // Without an id, a signed-in user gets "own" and others get a new cart. A given id that is not
  // in `carts` fails with 404, which makes the provider drop that id.
  (ShopCartApi.shopCartControllerGetProduct as jest.Mock).mockImplementation(async (given?: string) => {
    const id = given ?? (mockIsAuth ? 'own' : `new-${Object.keys(carts).length}`);
    if (given && !carts[id]) throw new AxiosError('', '', undefined, {}, { status: 404 } as AxiosResponse);
    return { data: { id, products: (carts[id] ??= []).map((name) => toCartLine(product(name))) } };
  });
  (ShopCartApi.shopCartControllerUpdateCartProduct as jest.Mock).mockImplementation(
    ({ productId, count }: { productId: string; count: number }, id: string) =>
      new Promise((resolve, reject) => {
        // The cart changes only when the test lets the request finish. A count of 0 removes the
        // product, and any other count puts it at the end.
        finishEdit[productId] = (failure) => {
          if (failure) return reject(failure);
          carts[id] = [...carts[id]!.filter((other) => other !== productId), ...(count ? [productId] : [])];
          return resolve({});
        };
      }),
  );
  (ShopCartApi.shopCartControllerDeleteCartProducts as jest.Mock).mockImplementation(
    ({ id }: { id: string }) =>
      new Promise((resolve, reject) => {
        // Emptying replaces the whole list at this moment, so a product added earlier would be
        // lost as well.
        finishEdit.all = (failure) => {
          if (failure) return reject(failure);
          carts[id] = [];
          return resolve({});
        };
      }),
  );
});

/**
 * The id must be in storage before the first render, as the provider reads it there. Without
 * retries a 404 shows at once, and an infinite `gcTime` leaves no cleanup timers running after the
 * tests.
 */
async function start(storedId?: string) {
  if (storedId) storage.general.set(CART_ID, storedId);
  const options = { retry: false, gcTime: Infinity };
  const client = new QueryClient({ defaultOptions: { queries: options, mutations: options } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <CartProvider>{children}</CartProvider>
    </QueryClientProvider>
  );
  const { result, rerender } = await renderHook(useCart, { wrapper });
  // The mocked hook does not notify anyone, so a rerender is needed to pick up the new value.
  const setIsAuth = async (isAuth: boolean) => {
    mockIsAuth = isAuth;
    await rerender(undefined);
  };
  // Only the actual ids are sorted, so the expected ones must be passed in alphabetical order.
  const expectItems = (...ids: string[]) =>
    waitFor(() => expect(Object.keys(result.current.items).sort()).toEqual(ids));
  return { result, setIsAuth, expectItems };
}

it('restores a guest’s cart after a restart, and forgets it at sign-in', async () => {
  const { result, setIsAuth, expectItems } = await start('kept');
  await setIsAuth(false);
  await expectItems('mug');
  expect(result.current.cartId).toBe('kept');

  await setIsAuth(true);
  await expectItems('cap');
  // The signed-in user's cart has no id on the client, and the guest's id is gone from storage
  // too.
  expect([result.current.cartId, storage.general.getString(CART_ID)]).toEqual([undefined, undefined]);
});

it('replaces a guest’s cart after a 404, once the user is known to be a guest', async () => {
  const { setIsAuth } = await start('forgotten');
  // The 404 leads to a request without an id, which creates "new-2". It is not stored yet, because
  // `isAuth` is still null.
  await waitFor(() => expect(carts).toHaveProperty('new-2'));
  expect(storage.general.getString(CART_ID)).toBeUndefined();
  await setIsAuth(false);
  await waitFor(() => expect(storage.general.getString(CART_ID)).toBe('new-2'));
});

it('keeps an optimistic edit during the refetch of another, and undoes it when it fails', async () => {
  const { result, setIsAuth, expectItems } = await start('kept');
  await setIsAuth(false);
  await expectItems('mug');
  let slow!: Promise<unknown>, quick!: Promise<void>;
  await act(async () => {
    // The failure is turned into a value at once, as an unhandled rejection could otherwise fail
    // the test before `slow` is awaited.
    slow = result.current.addItem(product('mat')).catch((failure: unknown) => failure);
    quick = result.current.addItem(product('box'));
  });
  await expectItems('box', 'mat', 'mug');

  // The refetch after this edit returns only "mug" and "box". "mat" stays visible because its edit
  // is still pending and is applied on top of the response.
  finishEdit.box!();
  await act(() => quick);
  await expectItems('box', 'mat', 'mug');

  // Once the edit has failed, it no longer counts as pending, and "mat" disappears without any
  // reverse edit.
  finishEdit.mat!(new Error('Refused'));
  await expectItems('box', 'mug');
  expect(await slow).toEqual(new Error('Refused'));
});

it('removes ordered items, but keeps one that is being added', async () => {
  const { result, setIsAuth, expectItems } = await start('kept');
  await setIsAuth(false);
  await expectItems('mug');
  let edits!: Promise<unknown>;
  await act(async () => {
    edits = Promise.all([
      result.current.addItem(product('mat')),
      result.current.removeOrderedItems([{ id: 'mug', count: 1 }]),
    ]);
  });
  // Both edits show before either request has finished.
  await expectItems('mat');
  await act(async () => {
    finishEdit.mug!();
    finishEdit.mat!();
    await edits;
  });
  expect(carts.kept).toEqual(['mat']);
});

// The last column is what remains after both edits: if emptying fails, "mug" survives next to the
// added "mat".
it.each([
  ['is sent', undefined, ['mat']],
  ['fails', new Error('Refused'), ['mat', 'mug']],
])('keeps what is added while "Delete all" %s', async (_, failure, left) => {
  const { result, setIsAuth, expectItems } = await start('kept');
  await setIsAuth(false);
  await expectItems('mug');
  let edits!: Promise<unknown>;
  await act(async () => {
    edits = Promise.allSettled([result.current.clear(), result.current.addItem(product('mat'))]);
  });
  await expectItems('mat');
  // The addition is already visible, but its request waits for the emptying to end. Otherwise the
  // service could delete the new item too.
  expect(finishEdit.mat).toBeUndefined();

  // The waiting edit goes on after a failure as well as after a success, so `finishEdit.mat`
  // exists from here on.
  await act(async () => finishEdit.all!(failure));
  await act(async () => {
    finishEdit.mat!();
    await edits;
  });
  await expectItems(...left);
  expect(carts.kept!.sort()).toEqual(left);
});

it('sends nothing to the cart of the next user', async () => {
  jest.spyOn(storage, 'getRefreshToken').mockReturnValue('token');
  const { result, setIsAuth } = await start('kept');
  await setIsAuth(true);
  let edits!: Promise<unknown>;
  await act(async () => {
    edits = Promise.allSettled([result.current.clear(), result.current.addItem(product('mat'))]);
  });
  // The addition took its session signal while the first user was signed in. Emptying is already
  // on its way, so the addition is still waiting at this point.
  changeSession();
  await act(async () => {
    // The end of the emptying releases the addition, which finds its session aborted and throws
    // instead of sending. `allSettled` absorbs both rejections.
    finishEdit.all!(new Error('Cancelled'));
    await edits;
  });
  expect(finishEdit.mat).toBeUndefined();
});
