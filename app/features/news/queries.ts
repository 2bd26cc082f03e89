/*
 * Defines the queries for publications and their tags, together with their cache keys. Components
 * read through the hooks, while the list options and the details key are exported so that other
 * code can reach the same cache entries. Lists are unpacked inside the query function, so a
 * malformed body becomes an error of the query and is not cached as data.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { PublicationControllerFindManyFilterTypeEnum } from '@/api/content/enumerations';
import type { PublicationResponse, PublicationTagResponse } from '@/api/content/publicationRecords';
import { PublicationTagsApi, PublicationsApi } from '@/services/backend/registry/content';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readPageItems, readRecord } from '@/services/query/responses';

/**
 * Used for tags as well. Both lists ask for a single page of this size and do not request a next
 * one.
 */
const PAGE_SIZE = 100;

/**
 * Part of the query key, which is compared by content: two separate objects with the same
 * `filterType` share one cache entry. The order of tags counts, so `['a', 'b']` and `['b', 'a']`
 * are cached separately.
 */
export type PublicationFilter = {
  filterType?: PublicationControllerFindManyFilterTypeEnum;
  filterTags?: string[];
};

export const newsFilter: PublicationFilter = { filterType: PublicationControllerFindManyFilterTypeEnum.New };
export const offersFilter: PublicationFilter = {
  filterType: PublicationControllerFindManyFilterTypeEnum.Offer,
};
export const eventsFilter: PublicationFilter = {
  filterType: PublicationControllerFindManyFilterTypeEnum.Event,
};

/**
 * The second element keeps details apart from lists and tags, while the common first one lets all
 * of them be invalidated together.
 */
export const getPublicationByIdQueryKey = (id: string) => ['publications', 'details', id] as const;

/** The first hundred publications of one type. The start-up prefetches the news with these options. */
export const getPublicationQueryOptions = (filter: PublicationFilter) =>
  queryOptions({
    queryKey: ['publications', 'list', filter],
    queryFn: async () => {
      const { filterType, filterTags } = filter;
      return readPageItems(
        await PublicationsApi.publicationControllerFindMany(PAGE_SIZE, 0, filterType, filterTags),
      );
    },
    staleTime: 15 * 60_000,
  });

/**
 * The overrides come last, so they can replace the stale time of 15 minutes (15 × 60,000 ms),
 * during which a newly mounted component reuses the cached list without a request.
 */
export const usePublicationsQuery = (
  filter: PublicationFilter,
  options?: Partial<ReturnType<typeof getPublicationQueryOptions>>,
) => useQuery({ ...getPublicationQueryOptions(filter), ...options });

/**
 * Sets no stale time, so the client's default applies unless `options` has one.
 */
export function usePublicationByIdQuery(id: string, options?: QueryOverrides<PublicationResponse>) {
  return useQuery<PublicationResponse>({
    queryKey: getPublicationByIdQueryKey(id),
    queryFn: async () => readRecord(await PublicationsApi.publicationControllerFind(id)),
    ...options,
  });
}

/** Never stale: only refreshed when a screen calls `refetch`. */
export function usePublicationTagsQuery(options?: QueryOverrides<PublicationTagResponse[]>) {
  return useQuery<PublicationTagResponse[]>({
    queryKey: ['publications', 'tags'],
    queryFn: async () =>
      readPageItems(await PublicationTagsApi.publicationTagControllerFindMany(PAGE_SIZE, 0)),
    staleTime: Infinity,
    ...options,
  });
}
