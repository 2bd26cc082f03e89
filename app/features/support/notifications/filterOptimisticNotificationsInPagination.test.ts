import { QueryClient } from '@tanstack/react-query';

import { filterOptimisticNotificationsInPagination } from './filterOptimisticNotificationsInPagination';

const pagesOfIds = (...pages: number[][]) => ({
  pageParams: pages.map((_, index) => index),
  pages: pages.map((ids) => ({ data: ids.map((id) => ({ id })) })),
});

it('removes a notification from all pages of one list, but not from other lists', () => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const [all, unread] = [{ pageTake: 2 }, { pageTake: 2, filterIsRead: false }];
  for (const filter of [all, unread])
    client.setQueryData(['notifications/all', filter], pagesOfIds([1, 2], [2, 3]));

  const isKept = ({ id }: { id: number }) => id !== 2;
  filterOptimisticNotificationsInPagination(client, all, isKept);
  filterOptimisticNotificationsInPagination(client, { pageTake: 9 }, isKept);

  expect(client.getQueriesData({}).map(([, data]) => data)).toEqual([
    pagesOfIds([1], [3]),
    pagesOfIds([1, 2], [2, 3]),
  ]);
});
