import { ShopApi } from '@/api/shop/ShopApi';

import { handlersFor } from '../../handler';

export const handlers = handlersFor(ShopApi, {
  shopControllerGetTreeCategories: ({ world }) => world.shopCategories,
});
