/*
 * Checks that a draft whose restore is still loading reaches the user who started it, and is
 * dropped if that user signs out first. The balance request is a promise that the test resolves by
 * hand, so the sign-out can be placed between the start and the end of the restore.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { initialShopOrderInfo } from './shopOrderInfo';
import { ShopOrderInfoProvider } from './ShopOrderInfoProvider';
import { useShopOrderInfo } from './useShopOrderInfo';

/**
 * Jest lets a mock factory use outer variables when their names begin with `mock`. `useAuth` reads
 * this one at each render, so a new value takes effect at the next `rerender`.
 */
let mockUser: { sub: string; ext: { first_name: string } } | null;
let mockBalance: Promise<number>;
jest.mock('@/services/auth/useAuth', () => ({ useAuth: () => ({ userData: mockUser }) }));
jest.mock('@/features/profile/bonuses/queries', () => ({
  getBonusesAmountQueryOptions: () => ({ queryKey: ['balance'], queryFn: () => mockBalance }),
}));

it.each([
  [
    'stays signed in',
    false,
    { bonuses: 40, recipient: { firstName: 'Vera', email: '', isAutoLoaded: true } },
  ],
  ['signs out', true, initialShopOrderInfo],
])('restores a draft only for its own user, who %s meanwhile', async (_, signsOut, draft) => {
  let answer!: (balance: number) => void;
  mockBalance = new Promise((resolve) => (answer = resolve));
  mockUser = { sub: 'vera', ext: { first_name: 'Vera' } };
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <ShopOrderInfoProvider>{children}</ShopOrderInfoProvider>
    </QueryClientProvider>
  );
  const { result, rerender } = await renderHook(useShopOrderInfo, { wrapper });

  if (signsOut) mockUser = null;
  await rerender(undefined);
  await act(async () => answer(40));
  expect(result.current.info).toMatchObject(draft);
});
