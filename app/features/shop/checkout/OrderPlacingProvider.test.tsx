import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { userLeftListeners } from '@/services/auth/sessionListeners';
import { changeSession } from '@/services/auth/tokens/session';
import { storage } from '@/services/storage/storage';
import { ToastsDispatchContext } from '@/ui/kit/toasts/useToastsDispatch';

import { OrderPlacingProvider } from './OrderPlacingProvider';
import type { OrderToPlace } from './placeOrder';
import { useOrderPlacing } from './useOrderPlacing';

const mockPlace = jest.fn();
const mockTakeOut = jest.fn(async () => undefined);
jest.mock('./placeOrder', () => ({ placeOrder: () => mockPlace() }));
jest.mock('../cart/useCart', () => ({ useCart: () => ({ takeOutOrdered: mockTakeOut }) }));

const showToast = jest.fn();
const client = new QueryClient();
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>
    <ToastsDispatchContext value={showToast}>
      <OrderPlacingProvider>{children}</OrderPlacingProvider>
    </ToastsDispatchContext>
  </QueryClientProvider>
);
const order = { body: {}, lines: [], total: 990 } as unknown as OrderToPlace;

let refreshToken: string | undefined;
const signsIn = () => {
  changeSession();
  refreshToken = 'new';
};
const leaves = () => {
  changeSession();
  refreshToken = undefined;
  userLeftListeners.notify();
};
const givesWay = () => {
  signsIn();
  userLeftListeners.notify();
};

it.each([
  ['a guest', undefined, () => undefined, { isTold: true, isEmptied: true }],
  ['an owner', 'token', () => undefined, { isTold: true, isEmptied: true }],
  ['a guest who signs in meanwhile', undefined, signsIn, { isTold: true, isEmptied: false }],
  ['an owner who signs out meanwhile', 'token', leaves, { isTold: false, isEmptied: false }],
  ['an owner who gives way to another', 'token', givesWay, { isTold: false, isEmptied: false }],
])('the end of the order of %s is told and empties the cart only for its buyer', async (...row) => {
  const [, token, meanwhile, { isTold, isEmptied }] = row;
  jest.clearAllMocks();
  refreshToken = token;
  jest.spyOn(storage, 'getRefreshToken').mockImplementation(() => refreshToken);
  let answer = () => {};
  mockPlace.mockReturnValue(
    new Promise(
      (resolve) => (answer = () => resolve({ kind: 'placed', id: '7', url: 'https://bank.example/7' })),
    ),
  );

  const { result } = await renderHook(useOrderPlacing, { wrapper });
  await act(async () => void result.current.place(order));
  await act(async () => void result.current.place(order));
  expect(mockPlace).toHaveBeenCalledTimes(1);
  expect(result.current.isPlacing).toBe(true);
  await act(async () => meanwhile());
  // The next user's order need not wait for it.
  expect(result.current.isPlacing).toBe(isTold);

  await act(async () => answer());
  expect(showToast.mock.calls.length > 0).toBe(isTold);
  expect(mockTakeOut.mock.calls.length > 0).toBe(isEmptied);
  expect(result.current.nextStep?.screen).toBe(isTold ? 'ShopPaymentView' : undefined);
});

it('leads nowhere from an order that has come to nothing, though the payment of an earlier one stands open', async () => {
  mockPlace.mockResolvedValueOnce({ kind: 'placed', id: '7', url: 'https://bank.example/7' });
  const { result } = await renderHook(useOrderPlacing, { wrapper });
  await act(() => result.current.place(order));
  mockPlace.mockResolvedValueOnce({ kind: 'changed' });
  await act(() => result.current.place(order));
  expect(result.current.nextStep).toBeUndefined();
});
