import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { UserPrivilegesApi } from '@/services/backend/registry/users';
import { storage } from '@/services/storage/storage';

import {
  getCertificateASKey,
  usePrivilegeGenerateQuery,
  usePrivilegesInfiniteQuery,
  useStartAnimationCertificateQuery,
} from './queries';

jest.mock('@/services/backend/registry/users', () => ({
  UserPrivilegesApi: {
    userPrivilegeControllerFind: jest.fn(async () => ({ data: { code: 'CODE' } })),
    userPrivilegeControllerFindMany: jest.fn(async () => ({ data: { data: [] } })),
  },
}));

const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

afterEach(() => {
  onlineManager.setOnline(true);
  client.clear();
});

test('an issued code refetches the list, but not itself', async () => {
  const list = renderHook(() => usePrivilegesInfiniteQuery().isSuccess, { wrapper });
  await waitFor(() => expect(list.result.current).toBe(true));
  const code = renderHook(() => usePrivilegeGenerateQuery('coffee').data, { wrapper });
  await waitFor(() => expect([code.result.current, client.isFetching()]).toEqual([{ code: 'CODE' }, 0]));
  expect(UserPrivilegesApi.userPrivilegeControllerFindMany).toHaveBeenCalledTimes(2);
  expect(UserPrivilegesApi.userPrivilegeControllerFind).toHaveBeenCalledTimes(1);
});

test.each([
  ['await', false, true],
  ['await', true, false],
  ['active', false, false],
] as const)(
  'offline, the animation of a certificate (status %s, shown before: %s) plays: %s',
  async (status, wasShown, plays) => {
    onlineManager.setOnline(false);
    storage.general.set(getCertificateASKey(42), wasShown);
    const { result } = renderHook(() => useStartAnimationCertificateQuery({ id: '42', status }).data, {
      wrapper,
    });
    await waitFor(() => expect(result.current).toBe(plays));
  },
);
