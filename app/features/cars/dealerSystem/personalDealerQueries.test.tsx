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
  ['rejected', async () => ({ data: { ErrorInfo: 'Closed' } }), 'Closed', false],
  ['without a response', () => Promise.reject(new AxiosError('Lost', 'ERR_NETWORK')), 'Lost', true],
])(
  'reads the personal dealer again if it may have changed: %s',
  async (_, respond, failure, isInvalidated) => {
    mockChangeDealer.mockImplementation(respond);
    const noGarbageCollection = { gcTime: Infinity };
    const client = new QueryClient({
      defaultOptions: { queries: noGarbageCollection, mutations: noGarbageCollection },
    });
    client.setQueryData(getLSClientInfoQueryKey(), { PersonalDealerPointId: 1 });
    const wrapper = ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    );
    const { result } = renderHook(() => useChangeDealerMutation(), { wrapper });

    const outcome = await act(() => result.current.mutateAsync(2).catch(({ message }: Error) => message));
    expect(outcome).toBe(failure);
    expect(client.getQueryState(getLSClientInfoQueryKey())?.isInvalidated).toBe(isInvalidated);
  },
);
