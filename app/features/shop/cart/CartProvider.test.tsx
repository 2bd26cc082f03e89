import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import type { PropsWithChildren } from 'react';

import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import { ShopCartApi } from '@/services/backend/registry/shop';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { toCartLine } from './cartEdits';
import { CartProvider } from './CartProvider';
import { useCart } from './useCart';

let mockIsAuth: boolean | null;
jest.mock('@/services/auth/useAuth', () => ({ useAuth: () => ({ isAuth: mockIsAuth }) }));
jest.mock('@/services/backend/registry/shop', () => ({
  ShopCartApi: { shopCartControllerGetProduct: jest.fn(), shopCartControllerUpdateCartProduct: jest.fn() },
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

/** The ids of the products in each cart. */
let carts: Record<string, string[]>;
/** By product id: ends its edit, with a failure or without. */
let answers: Record<string, (failure?: Error) => void>;

beforeEach(() => {
  storage.general.clearAll();
  mockIsAuth = null;
  carts = { kept: ['mug'], own: ['cap'] };
  answers = {};
  (ShopCartApi.shopCartControllerGetProduct as jest.Mock).mockImplementation(async (given?: string) => {
    const id = given ?? (mockIsAuth ? 'own' : `new-${Object.keys(carts).length}`);
    if (given && !carts[id]) throw new AxiosError('', '', undefined, {}, { status: 404 } as AxiosResponse);
    return { data: { id, products: (carts[id] ??= []).map((name) => toCartLine(product(name))) } };
  });
  (ShopCartApi.shopCartControllerUpdateCartProduct as jest.Mock).mockImplementation(
    ({ productId, count }: { productId: string; count: number }, id: string) =>
      new Promise((resolve, reject) => {
        answers[productId] = (failure) => {
          if (failure) return reject(failure);
          carts[id] = [...carts[id]!.filter((other) => other !== productId), ...(count ? [productId] : [])];
          return resolve({});
        };
      }),
  );
});

async function start(storedId?: string) {
  if (storedId) storage.general.set(CART_ID, storedId);
  const lasting = { retry: false, gcTime: Infinity };
  const client = new QueryClient({ defaultOptions: { queries: lasting, mutations: lasting } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <CartProvider>{children}</CartProvider>
    </QueryClientProvider>
  );
  const { result, rerender } = await renderHook(useCart, { wrapper });
  const become = async (isAuth: boolean) => {
    mockIsAuth = isAuth;
    await rerender(undefined);
  };
  const holds = (...ids: string[]) =>
    waitFor(() => expect(Object.keys(result.current.items).sort()).toEqual(ids));
  return { result, become, holds };
}

it('keeps a guest’s cart over a start, and drops it at a sign-in', async () => {
  const { result, become, holds } = await start('kept');
  await become(false);
  await holds('mug');
  expect(result.current.cartId).toBe('kept');

  await become(true);
  await holds('cap');
  expect([result.current.cartId, storage.general.getString(CART_ID)]).toEqual([undefined, undefined]);
});

it('takes a new cart for one that the service has forgotten, once the user is known to be a guest', async () => {
  const { become } = await start('forgotten');
  await waitFor(() => expect(carts).toHaveProperty('new-2'));
  expect(storage.general.getString(CART_ID)).toBeUndefined();
  await become(false);
  await waitFor(() => expect(storage.general.getString(CART_ID)).toBe('new-2'));
});

it('shows an edit through the refetch of another, and takes it back when it fails', async () => {
  const { result, become, holds } = await start('kept');
  await become(false);
  await holds('mug');
  let slow!: Promise<unknown>, quick!: Promise<void>;
  await act(async () => {
    slow = result.current.addItem(product('mat')).catch((failure: unknown) => failure);
    quick = result.current.addItem(product('box'));
  });
  await holds('box', 'mat', 'mug');

  answers.box!();
  await act(() => quick);
  await holds('box', 'mat', 'mug');

  answers.mat!(new Error('Refused'));
  await holds('box', 'mug');
  expect(await slow).toEqual(new Error('Refused'));
});

it('takes out what was ordered, and leaves what is just being added', async () => {
  const { result, become, holds } = await start('kept');
  await become(false);
  await holds('mug');
  let edits!: Promise<unknown>;
  await act(async () => {
    edits = Promise.all([
      result.current.addItem(product('mat')),
      result.current.takeOutOrdered([{ id: 'mug', count: 1 }]),
    ]);
  });
  await holds('mat');
  await act(async () => {
    answers.mug!();
    answers.mat!();
    await edits;
  });
  expect(carts.kept).toEqual(['mat']);
});
