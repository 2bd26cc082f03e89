import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { userLeftListeners } from '@/services/auth/sessionListeners';
import { changeSession } from '@/services/auth/tokens/session';
import { queryConfig } from '@/services/query/queryClient';
import { storage } from '@/services/storage/storage';
import { ToastsDispatchContext } from '@/ui/kit/toasts/useToastsDispatch';

import { OrderPlacingProvider } from './OrderPlacingProvider';
import type { OrderToPlace } from './placeOrder';
import { useOrderPlacing } from './useOrderPlacing';

const mockPlace = jest.fn();
const mockRemoveOrderedItems = jest.fn(async () => undefined);
jest.mock('./placeOrder', () => ({ placeOrder: () => mockPlace() }));
jest.mock('../cart/useCart', () => ({ useCart: () => ({ removeOrderedItems: mockRemoveOrderedItems }) }));

const showToast = jest.fn();
const client = new QueryClient({
  defaultOptions: {
    queries: { ...queryConfig.queries, gcTime: Infinity },
    mutations: { ...queryConfig.mutations, gcTime: Infinity },
  },
});
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>
    <ToastsDispatchContext value={showToast}>
      <OrderPlacingProvider>{children}</OrderPlacingProvider>
    </ToastsDispatchContext>
  </QueryClientProvider>
);
const order = { body: {}, lines: [], total: 990 } as unknown as OrderToPlace;

let refreshToken: string | undefined;
const signIn = () => {
  changeSession();
  refreshToken = 'new';
};
const signOut = () => {
  changeSession();
  refreshToken = undefined;
  userLeftListeners.notify();
};
const switchUser = () => {
  signIn();
  userLeftListeners.notify();
};

it.each([
  ['a guest', undefined, () => undefined, { isShown: true, isEmptied: true }],
  ['an owner', 'token', () => undefined, { isShown: true, isEmptied: true }],
  ['a guest who signs in meanwhile', undefined, signIn, { isShown: true, isEmptied: false }],
  ['an owner who signs out meanwhile', 'token', signOut, { isShown: false, isEmptied: false }],
  ['an owner who is replaced by another user', 'token', switchUser, { isShown: false, isEmptied: false }],
])('shows the result and empties the cart only for the buyer: %s', async (...row) => {
  const [, token, meanwhile, { isShown, isEmptied }] = row;
  jest.clearAllMocks();
  refreshToken = token;
  jest.spyOn(storage, 'getRefreshToken').mockImplementation(() => refreshToken);
  let respond = () => {};
  mockPlace.mockReturnValue(
    new Promise(
      (resolve) => (respond = () => resolve({ kind: 'placed', id: '7', url: 'https://bank.example/7' })),
    ),
  );

  const { result } = await renderHook(useOrderPlacing, { wrapper });
  await act(async () => void result.current.place(order));
  await act(async () => void result.current.place(order));
  expect(mockPlace).toHaveBeenCalledTimes(1);
  expect(result.current.isPlacing).toBe(true);
  await act(async () => meanwhile());
  // The next user can place an order without waiting for this one.
  expect(result.current.isPlacing).toBe(isShown);

  await act(async () => respond());
  expect(showToast.mock.calls.length > 0).toBe(isShown);
  expect(mockRemoveOrderedItems.mock.calls.length > 0).toBe(isEmptied);
  expect(result.current.nextStep?.screen).toBe(isShown ? 'ShopPaymentView' : undefined);
});

it('has no next step after a failed order, even if an earlier order is unpaid', async () => {
  mockPlace.mockResolvedValueOnce({ kind: 'placed', id: '7', url: 'https://bank.example/7' });
  const { result } = await renderHook(useOrderPlacing, { wrapper });
  await act(() => result.current.place(order));
  mockPlace.mockResolvedValueOnce({ kind: 'changed' });
  await act(() => result.current.place(order));
  expect(result.current.nextStep).toBeUndefined();
});

it('empties the cart when the network is back, while all screens load again', async () => {
  jest.clearAllMocks();
  mockPlace.mockResolvedValueOnce({ kind: 'placed', id: '7', url: 'https://bank.example/7' });
  mockRemoveOrderedItems.mockReturnValueOnce(new Promise(() => {}));
  const { result } = await renderHook(useOrderPlacing, { wrapper });
  onlineManager.setOnline(false);
  await act(() => result.current.place(order));
  expect(mockRemoveOrderedItems).not.toHaveBeenCalled();

  const loadScreen = jest.fn(async () => 'content');
  void client.fetchQuery({ queryKey: ['screen'], queryFn: loadScreen });
  await act(async () => onlineManager.setOnline(true));
  expect(mockRemoveOrderedItems).toHaveBeenCalledTimes(1);
  expect(loadScreen).toHaveBeenCalledTimes(1);
});
