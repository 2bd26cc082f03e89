import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { useProductsListInfiniteQuery } from './catalogueQueries';

// Only the first request gets a response.
jest.mock('@/services/backend/registry/shop', () => ({
  ShopApi: {
    shopControllerGetProducts: async ({ filter }: { filter: { name: string } }) =>
      filter.name === 'mug'
        ? { data: { data: [{ id: '1' }], meta: { isLast: true } } }
        : new Promise(() => {}),
  },
}));

afterEach(() => onlineManager.setOnline(true));

it.each([
  ['a longer search', 'mugs', true, true],
  ['an emptied search', '', true, false],
  ['an offline search', 'mugs', false, false],
])('keeps the previous products only while new ones are loading: %s', async (_, name, isOnline, keeps) => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result, rerender, unmount } = await renderHook(
    (filter: { name: string }) => useProductsListInfiniteQuery(filter).data,
    { wrapper, initialProps: { name: 'mug' } },
  );
  await waitFor(() => expect(result.current).toBeDefined());

  onlineManager.setOnline(isOnline);
  await rerender({ name });
  expect(!!result.current).toBe(keeps);
  await unmount();
});
