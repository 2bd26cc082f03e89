import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect, useMemo, useRef } from 'react';

import type { ReadableQuery } from '@/services/query/useQueryState';
import { whileOnline } from '@/services/query/whileOnline';
import { pageItemGenerator } from '@/services/utils/paging';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';

import { LoadFailure } from './LoadFailure';

type PagedQuery<Page> = UseInfiniteQueryResult<InfiniteData<Page, unknown>, unknown>;

/** The items as query data for `QueryView`, and the props of their list. */
export type PagedList<Item> = ReturnType<typeof usePages<unknown, Item>>;

function renderListEnd(query: PagedQuery<unknown>) {
  if (query.isFetchingNextPage) {
    return <ActivityIndicator colorVariant="primary400" style={sharedLayoutStyles.mv16} />;
  }
  if (!query.hasNextPage) return null;
  if (query.isPaused) return <LoadFailure isCompact />;
  if (!query.isFetchNextPageError) return null;
  return <LoadFailure isCompact failure={query.error} onRetry={() => void query.fetchNextPage()} />;
}

function usePages<Page, Item>(query: PagedQuery<Page>, getItems: (page: Page) => readonly Item[]) {
  const items = useMemo(
    () => [...pageItemGenerator<Page, Item>(query.data, getItems)],
    [query.data, getItems],
  );

  // Not after an error: a list calls `onEndReached` again whenever its footer changes, so a failed page waits for the
  // user's retry.
  const canLoadMore = query.hasNextPage && !query.isFetchingNextPage && !query.isFetchNextPageError;
  // A list does not call `onEndReached` again after a refetch without new data, so remember the call.
  const isEndWaiting = useRef(false);
  const loadMore = () => {
    isEndWaiting.current = canLoadMore && query.isFetching;
    if (canLoadMore && query.fetchStatus === 'idle') void query.fetchNextPage({ cancelRefetch: false });
  };
  useEffect(() => {
    if (isEndWaiting.current) loadMore();
  });

  const refresh = () => whileOnline(query.refetch());
  const readable: ReadableQuery<Item[]> = { ...query, data: query.data && items };

  return {
    ...readable,
    items,
    loadMore,
    refresh,
    listProps: {
      data: items,
      onEndReached: loadMore,
      onEndReachedThreshold: 0.5,
      refreshControl: <CustomRefreshControl onRefresh={refresh} />,
      ListFooterComponent: renderListEnd(query),
    },
  };
}

const getPageData = (page: unknown) => (page as { data: unknown[] }).data;

/**
 * Turns a paged query into one list. Pass `listProps` to the list: they contain the items, the next page, pull to
 * refresh, and a footer with the state of the next page. `getItems` is for pages of another type and must be stable.
 */
export function usePagedList<Page extends { data: readonly unknown[] }>(
  query: PagedQuery<Page>,
): PagedList<Page['data'][number]>;
export function usePagedList<Page, Item>(
  query: PagedQuery<Page>,
  getItems: (page: Page) => readonly Item[],
): PagedList<Item>;
export function usePagedList(
  query: PagedQuery<unknown>,
  getItems: (page: unknown) => readonly unknown[] = getPageData,
) {
  return usePages(query, getItems);
}
