import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { usePricedCart } from './usePricedCart';
import { CartProvider } from '../cart/CartProvider';
import { useCart } from '../cart/useCart';
import { initialShopOrderInfo, type ShopOrderInfo } from '../draft/shopOrderInfo';

const mockShop = { count: 1, takeEdit: () => undefined as unknown };
jest.mock('@/services/auth/useAuth', () => ({ useAuth: () => ({ isAuth: true }) }));
jest.mock('@/services/backend/registry/shop', () => ({
  ShopCartApi: {
    shopCartControllerGetProduct: async () => {
      const product = { id: 'mat', name: 'Mat', price: 500, quantity: 9 };
      return { data: { products: [{ ...product, type: 'product', count: mockShop.count, product }] } };
    },
    shopCartControllerUpdateCartProduct: ({ count }: { count: number }) =>
      new Promise((resolve) => (mockShop.takeEdit = () => resolve((mockShop.count = count)))),
  },
  ShopOrdersInfoApi: {
    shopOrderInfoControllerCalculationDelivery: async () => ({ data: { value: 100 * mockShop.count } }),
  },
}));

const info: ShopOrderInfo = {
  ...initialShopOrderInfo,
  address: { city: 'City', full: 'Home street 7', street: 'Home street', house: '7' },
  delivery: { id: 11, name: 'Courier', deliveryType: 'courier' },
};

it('is loading during a cart edit, and then fetches the delivery cost again', async () => {
  const lasting = { gcTime: Infinity };
  const client = new QueryClient({ defaultOptions: { queries: lasting, mutations: lasting } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <CartProvider>{children}</CartProvider>
    </QueryClientProvider>
  );
  const { result } = await renderHook(() => ({ ...usePricedCart(info), cart: useCart() }), { wrapper });
  const expectResult = (state: object) => waitFor(() => expect(result.current).toMatchObject(state));
  await expectResult({ state: { status: 'ready' }, deliveryPrice: 100 });

  await act(async () => void result.current.cart.incItemQuantity('mat'));
  await expectResult({ state: { status: 'loading' }, lines: [{ count: 2 }] });
  await act(async () => mockShop.takeEdit());
  await expectResult({ state: { status: 'ready' }, deliveryPrice: 200 });
});
