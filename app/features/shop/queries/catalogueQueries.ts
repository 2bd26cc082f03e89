import {
  type InfiniteData,
  keepPreviousData,
  onlineManager,
  type QueryKey,
  useInfiniteQuery,
  useMutation,
  useQuery,
} from '@tanstack/react-query';

import type { CollectionFilter } from '@/api/client/defineCollectionApi';
import type { CollectionItem, PagedListResponse } from '@/api/client/responses';
import type {
  ShopCatalogFilterBodyDto,
  ShopFilterResponse,
  ShopProductResponse,
  ShopTreeCategoryResponse,
} from '@/api/shop/catalogRecords';
import type { ShopBestOfferResponse } from '@/api/shop/ShopBestOffersApi';
import type { ShopSpecialOfferResponse } from '@/api/shop/ShopSpecialOffersApi';
import type { StockVehicle } from '@/api/stock/vehicleRecords';
import type { RouteId } from '@/navigation/routeId';
import { ShopApi, ShopBestOffersApi, ShopSpecialOffersApi } from '@/services/backend/registry/shop';
import { VehiclesApi } from '@/services/backend/registry/stock';
import { pagesOf } from '@/services/query/pagesOf';
import type { PagedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readCollection, readList, readPage, readRecord } from '@/services/query/responses';

import {
  SHOP_PAGE_SIZE,
  getProductFiltersQueryKey,
  getShopOffersQueryKey,
  getShopProductsQueryKey,
  getUseProductsListQueryKey,
} from './keys';

const TWENTY_MINUTES = 20 * 60_000;

type ProductsPage = PagedListResponse<ShopProductResponse>;
type BestOffersPage = PagedListResponse<ShopBestOfferResponse>;
type SpecialOffersPage = PagedListResponse<ShopSpecialOfferResponse>;

/** The first page as an array. The infinite query needs another key, so its filter always has a `name`. */
export const usePreviewProductsQuery = (
  filter: ShopCatalogFilterBodyDto,
  options?: QueryOverrides<ShopProductResponse[]>,
) =>
  useQuery({
    queryKey: getUseProductsListQueryKey(filter),
    queryFn: async () =>
      readPage(await ShopApi.shopControllerGetProducts({ filter }, SHOP_PAGE_SIZE, 0)).data,
    staleTime: TWENTY_MINUTES,
    ...options,
  });

export const useProductsListInfiniteQuery = (
  filter: ShopCatalogFilterBodyDto = {},
  options?: PagedQueryOverrides<ProductsPage>,
) =>
  useInfiniteQuery<ProductsPage, Error, InfiniteData<ProductsPage>, QueryKey, number>({
    queryKey: getUseProductsListQueryKey({ ...filter, name: filter.name ?? '' }),
    ...pagesOf((skip) => ShopApi.shopControllerGetProducts({ filter }, SHOP_PAGE_SIZE, skip)),
    // Keep the previous results while typing. Not offline, where nothing would replace them.
    placeholderData: filter.name && onlineManager.isOnline() ? keepPreviousData : undefined,
    ...options,
  });

export const useGetProductFiltersQuery = (
  filter: ShopCatalogFilterBodyDto = {},
  options?: QueryOverrides<ShopFilterResponse[]>,
) =>
  useQuery({
    queryKey: getProductFiltersQueryKey(filter),
    queryFn: async () => readList(await ShopApi.shopControllerGetFilters({ filter })),
    placeholderData: keepPreviousData,
    ...options,
  });

export const useProductByIdQuery = (id: RouteId, options?: QueryOverrides<ShopProductResponse>) =>
  useQuery({
    queryKey: [...getShopProductsQueryKey(), String(id)],
    queryFn: async () => readRecord(await ShopApi.shopControllerGetProduct(String(id))),
    ...options,
  });

const fetchCategories = async () => readList(await ShopApi.shopControllerGetTreeCategories());

/** Returns the top-level categories with their children. */
export const useShopCategoriesQuery = () =>
  useQuery({ queryKey: ['shop', 'categories'], queryFn: fetchCategories });

/** Returns the children of the given categories. Without ids, returns the top level. */
export function useShopRootTreeCategoriesQuery(
  rootCategoryIds: readonly RouteId[] = [],
  options?: QueryOverrides<ShopTreeCategoryResponse[]>,
) {
  const ids = rootCategoryIds.map(String);
  return useQuery({
    queryKey: ['shop', 'categories', 'root', ids],
    queryFn: async () => {
      const tree = await fetchCategories();
      if (!ids.length) return tree;
      return tree.filter(({ id }) => ids.includes(String(id))).flatMap(({ children }) => children ?? []);
    },
    staleTime: TWENTY_MINUTES,
    ...options,
  });
}

export const useShopBestOffersInfiniteQuery = (options?: PagedQueryOverrides<BestOffersPage>) =>
  useInfiniteQuery<BestOffersPage, Error, InfiniteData<BestOffersPage>, QueryKey, number>({
    queryKey: getShopOffersQueryKey('best'),
    ...pagesOf((skip) => ShopBestOffersApi.shopBestOffersControllerFindMany(SHOP_PAGE_SIZE, skip)),
    staleTime: TWENTY_MINUTES,
    ...options,
  });

export const useShopSpecialOffersInfiniteQuery = (options?: PagedQueryOverrides<SpecialOffersPage>) =>
  useInfiniteQuery<SpecialOffersPage, Error, InfiniteData<SpecialOffersPage>, QueryKey, number>({
    queryKey: getShopOffersQueryKey('special'),
    ...pagesOf((skip) => ShopSpecialOffersApi.shopSpecialOffersControllerFindMany(SHOP_PAGE_SIZE, skip)),
    staleTime: TWENTY_MINUTES,
    ...options,
  });

/** Returns the cheapest matching car in stock. */
export const useShopBestOffersFirstCarQuery = (
  offerId: string,
  filter: CollectionFilter,
  options?: QueryOverrides<CollectionItem<StockVehicle> | null>,
) =>
  useQuery({
    queryKey: ['vehicles', 'bestOffer', offerId, filter],
    queryFn: async () => {
      const response = await VehiclesApi.contentListVehiclesVehicles(
        { number: 1, size: 1 },
        ['price'],
        filter,
      );
      return readCollection(response).items[0] ?? null;
    },
    staleTime: TWENTY_MINUTES,
    ...options,
  });

/** Subscribes to a notification for when a product is back in stock. */
export const useFindOutAboutAvailableMutation = () =>
  useMutation({
    mutationFn: (body: Record<string, unknown>) => ShopApi.shopControllerSendRequestProductInStock(body),
  });
