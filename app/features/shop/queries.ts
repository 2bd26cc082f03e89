import { useQuery } from '@tanstack/react-query';

import { ShopApi } from '@/services/backend/registry/shop';
import { readList } from '@/services/query/answers';

export const getCarStickerOrdersQueryKey = () => ['shop', 'orders', 'car-stickers'] as const;

/** The top-level categories of the shop, each with its tree. */
export const useShopCategoriesQuery = () =>
  useQuery({
    queryKey: ['shop', 'categories'],
    queryFn: async () => readList(await ShopApi.shopControllerGetTreeCategories()),
  });
