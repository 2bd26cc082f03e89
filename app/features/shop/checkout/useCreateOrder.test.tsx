import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import type { ShopOrderCreateDto } from '@/api/shop/orderRecords';
import { countSignIn } from '@/services/auth/tokens/accessTokenState';
import { ShopOrdersApi } from '@/services/backend/registry/shop';
import { storage } from '@/services/storage/storage';

import { useCreateOrder } from './useCreateOrder';

const mockReplace = jest.fn();
const mockClear = jest.fn(async () => undefined);
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ name: 'ShopCreateOrder' }),
}));
jest.mock('@/navigation/useAppNavigation', () => ({
  useAppNavigation: () => ({ replace: mockReplace, isFocused: () => true, addListener: jest.fn() }),
}));
jest.mock('../cart/useCart', () => ({ useCart: () => ({ clear: mockClear }) }));
jest.mock('@/services/backend/registry/shop', () => ({
  ShopOrdersApi: { shopOrderControllerCreate: jest.fn() },
}));

let refreshToken: string | undefined;
const stays = () => undefined;
const signsOut = () => (refreshToken = undefined);
const signsIn = () => {
  refreshToken = 'new';
  countSignIn();
};

it.each([
  ['a guest', undefined, stays, 1],
  ['an owner', 'token', stays, 1],
  ['a guest who signs in meanwhile', undefined, signsIn, 0],
  ['an owner who signs out meanwhile', 'token', signsOut, 0],
  ['an owner who gives way to another', 'token', signsIn, 0],
])(
  'the order of %s leads to payment and empties the cart only for its buyer',
  async (_, token, meanwhile, times) => {
    jest.clearAllMocks();
    refreshToken = token;
    jest.spyOn(storage, 'getRefreshToken').mockImplementation(() => refreshToken);
    (ShopOrdersApi.shopOrderControllerCreate as jest.Mock).mockImplementation(async () => {
      meanwhile();
      return { data: { type: 'success', id: 7, value: 'https://bank.example/7' } };
    });
    const client = new QueryClient();
    const wrapper = ({ children }: PropsWithChildren) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    );

    const { result } = await renderHook(() => useCreateOrder([]), { wrapper });
    await act(() => result.current.send({} as ShopOrderCreateDto));
    expect(mockReplace).toHaveBeenCalledTimes(times);
    expect(mockClear).toHaveBeenCalledTimes(times);
  },
);
