import { keepPreviousData, queryOptions, useQuery } from '@tanstack/react-query';

import { CarImagesApi } from '@/services/backend/registry/content';
import { readPage } from '@/services/query/answers';
import type { QueryOverrides } from '@/services/query/queryOverrides';

import { type CarImagesFilter, type CarImagesMap, toCarImagesMap } from './carImageMap';

const MAX_IMAGES_OF_A_LIST = 1000;
const MAX_IMAGES_OF_A_CAR = 10;

const given = (ids: CarImagesFilter['filterModels']) => ids?.filter((id) => id != null);

async function fetchCarImages(take: number, filter: CarImagesFilter) {
  const answer = await CarImagesApi.carImageControllerFindMany(
    take,
    0,
    given(filter.filterModels),
    given(filter.filterVersions),
    given(filter.filterColors),
    filter.filterTags,
    given(filter.filterBrands),
  );
  return readPage(answer).data;
}

/** The pictures of a whole list of cars in one request; see `getCarImagesRequestParam`. */
export const useManyCarImagesQuery = (
  filter: Omit<CarImagesFilter, 'filterBrands'>,
  options?: QueryOverrides<CarImagesMap>,
) =>
  useQuery({
    queryKey: ['car-images', 'many', filter],
    queryFn: async () => toCarImagesMap(await fetchCarImages(MAX_IMAGES_OF_A_LIST, filter)),
    placeholderData: keepPreviousData,
    ...options,
  });

/** The address of the first picture that fits. */
export const useCarImagesQuery = (filter: CarImagesFilter, options?: QueryOverrides<string | null>) =>
  useQuery({
    queryKey: ['car-images/filter', filter],
    queryFn: async () =>
      (await fetchCarImages(MAX_IMAGES_OF_A_CAR, filter))[0]?.image?.fullUrlPresets?.x3 ?? null,
    ...options,
  });

/** Keeps the whole answer, not only the records. */
export const useCarImagesAllQueryOptions = (take?: number, skip?: number) =>
  queryOptions({
    queryKey: ['car-features/all', take, skip],
    queryFn: () => CarImagesApi.carImageControllerFindMany(take, skip),
  });
