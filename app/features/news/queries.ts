import { queryOptions } from '@tanstack/react-query';

import type { PublicationControllerFindManyFilterTypeEnum } from '@/api/content/enumerations';
import { PublicationsApi as PublicationsApiClass } from '@/api/content/PublicationsApi';
import { createContentApiInstance } from '@/services/backend/registry/content';

const PublicationsApi = createContentApiInstance(PublicationsApiClass);

const PAGE_SIZE = 100;

export type PublicationFilter = {
  filterType?: PublicationControllerFindManyFilterTypeEnum;
  filterTags?: string[];
};

/** One kind of publication, the first hundred; also what the start-up prefetches for the first tab. */
export const getPublicationQueryOptions = (filter: PublicationFilter) =>
  queryOptions({
    queryKey: ['publications', 'list', filter],
    queryFn: async () => {
      const { filterType, filterTags } = filter;
      const { data } = await PublicationsApi.publicationControllerFindMany(
        PAGE_SIZE,
        0,
        filterType,
        filterTags,
      );
      return data.data ?? [];
    },
    staleTime: 15 * 60_000,
  });
