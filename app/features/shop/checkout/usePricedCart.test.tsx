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

it('waits for an edit of the cart, and prices the delivery once the service has taken it', async () => {
  const lasting = { gcTime: Infinity };
  const client = new QueryClient({ defaultOptions: { queries: lasting, mutations: lasting } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <CartProvider>{children}</CartProvider>
    </QueryClientProvider>
  );
  const { result } = await renderHook(() => ({ ...usePricedCart(info), cart: useCart() }), { wrapper });
  const reaches = (state: object) => waitFor(() => expect(result.current).toMatchObject(state));
  await reaches({ state: { status: 'ready' }, deliveryPrice: 100 });

  await act(async () => void result.current.cart.incItemQuantity('mat'));
  await reaches({ state: { status: 'loading' }, lines: [{ count: 2 }] });
  await act(async () => mockShop.takeEdit());
  await reaches({ state: { status: 'ready' }, deliveryPrice: 200 });
});
