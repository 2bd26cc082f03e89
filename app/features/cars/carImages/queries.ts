import { keepPreviousData, queryOptions, useQuery } from '@tanstack/react-query';

import { CarImagesApi } from '@/services/backend/registry/content';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readPage } from '@/services/query/responses';

import { type CarImagesFilter, type CarImagesMap, toCarImagesMap } from './carImageMap';

const MAX_IMAGES_OF_A_LIST = 1000;
const MAX_IMAGES_OF_A_CAR = 10;

const withoutMissing = (ids: CarImagesFilter['filterModels']) => ids?.filter((id) => id != null);

async function fetchCarImages(take: number, filter: CarImagesFilter) {
  const response = await CarImagesApi.carImageControllerFindMany(
    take,
    0,
    withoutMissing(filter.filterModels),
    withoutMissing(filter.filterVersions),
    withoutMissing(filter.filterColors),
    filter.filterTags,
    withoutMissing(filter.filterBrands),
  );
  return readPage(response).data;
}

/** Loads the pictures of several cars in one request. See `getCarImagesRequestParam`. */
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

/** The URL of the first matching picture. */
export const useCarImagesQuery = (filter: CarImagesFilter, options?: QueryOverrides<string | null>) =>
  useQuery({
    queryKey: ['car-images/filter', filter],
    queryFn: async () =>
      (await fetchCarImages(MAX_IMAGES_OF_A_CAR, filter))[0]?.image?.fullUrlPresets?.x3 ?? null,
    ...options,
  });

/** Caches the whole Axios response, not only its data. */
export const useCarImagesAllQueryOptions = (take?: number, skip?: number) =>
  queryOptions({
    queryKey: ['car-features/all', take, skip],
    queryFn: () => CarImagesApi.carImageControllerFindMany(take, skip),
  });
