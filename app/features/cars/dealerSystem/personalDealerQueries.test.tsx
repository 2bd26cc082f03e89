import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import type { ReactNode } from 'react';

import { useChangeDealerMutation } from './personalDealerQueries';
import { getLSClientInfoQueryKey } from './queries';

const mockChangeDealer = jest.fn();
jest.mock('@/services/backend/registry/garage', () => ({
  GarageApi: { v1DealerChangeDealerPut: () => mockChangeDealer() },
}));

it.each([
  ['accepted', async () => ({ data: { UserInfo: 'Done' } }), undefined, true],
  ['refused', async () => ({ data: { ErrorInfo: 'Closed' } }), 'Closed', false],
  ['left without an answer', () => Promise.reject(new AxiosError('Lost', 'ERR_NETWORK')), 'Lost', true],
])('trusts the known dealer only if it cannot have changed: %s', async (_, answer, failure, isDoubted) => {
  mockChangeDealer.mockImplementation(answer);
  const forEver = { gcTime: Infinity };
  const client = new QueryClient({ defaultOptions: { queries: forEver, mutations: forEver } });
  client.setQueryData(getLSClientInfoQueryKey(), { PersonalDealerPointId: 1 });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(() => useChangeDealerMutation(), { wrapper });

  const outcome = await act(() => result.current.mutateAsync(2).catch(({ message }: Error) => message));
  expect(outcome).toBe(failure);
  expect(client.getQueryState(getLSClientInfoQueryKey())?.isInvalidated).toBe(isDoubted);
});
