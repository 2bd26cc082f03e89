import type { ShopCatalogFilterBodyDto } from '@/api/shop/catalogRecords';
import type { RouteId } from '@/navigation/routeId';

// Invalidation matches by prefix: the key of a cart includes its check and delivery costs, and the key of the order
// list includes the single orders and the sticker orders.

/** Used in keys for the cart of a signed-in user, which has no id. */
const NO_ID = 'temporary';

export const SHOP_PAGE_SIZE = 10;

/** Prefix of the keys of product lists, previews and single products. */
export const getShopProductsQueryKey = () => ['shop', 'products'] as const;

export const getUseProductsListQueryKey = (filter: ShopCatalogFilterBodyDto) =>
  [...getShopProductsQueryKey(), 'list', filter] as const;

export const getProductFiltersQueryKey = (filter: ShopCatalogFilterBodyDto = {}) =>
  ['shop', 'filters', filter] as const;

export const getShopOffersQueryKey = (kind: 'best' | 'special', owner = NO_ID) =>
  ['shop', 'offers', kind, owner] as const;

export const getShopCartQueryKey = (cartId = NO_ID) => ['shop', 'cart', cartId] as const;

export const getCartCheckQueryKey = (cartId?: string) => [...getShopCartQueryKey(cartId), 'check'] as const;

export const getShopOrdersQueryKey = () => ['shop', 'orders'] as const;

export const getShopOrderByIdQueryKey = (id: RouteId) => [...getShopOrdersQueryKey(), String(id)] as const;

export const getCarStickerOrdersQueryKey = () => [...getShopOrdersQueryKey(), 'car-stickers'] as const;
