import type { ShopCatalogFilterBodyDto } from '@/api/shop/catalogRecords';
import type { RouteId } from '@/navigation/routeId';

// Keys are invalidated by their beginning: a cart's covers its check and its delivery calculations, that of the
// orders every single order and the sticker orders.

/** Stands for the owner of what was asked for without an id. */
const NO_ID = 'temporary';

export const SHOP_PAGE_SIZE = 10;

/** Covers the lists, the previews and every single product. */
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
