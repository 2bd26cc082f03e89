/*
 * Serves the shop's categories, products, filters and offers. Products and filter options both
 * start from `findProducts`, which applies the filter in the body to the products that aren't
 * disabled, so the options describe the same selection as the list. The other lists are returned
 * without filtering.
 */
import type {
  ShopCatalogFilterBodyDto,
  ShopCatalogFilterDto,
  ShopCatalogFilterRange,
  ShopFilterResponse,
} from '@/api/shop/catalogRecords';
import { ShopApi } from '@/api/shop/ShopApi';
import { ShopBestOffersApi } from '@/api/shop/ShopBestOffersApi';
import { ShopSpecialOffersApi } from '@/api/shop/ShopSpecialOffersApi';

import {
  bestOffers,
  type Product,
  productColors,
  productMaterials,
  productSizes,
  specialOffers,
} from '../../../data/shop/products';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, openToGuests, paginate, type RestCall } from '../../routing/handler';

/** Without a list, or with an empty one, every value matches. */
const isAmong = (wanted: unknown, ...values: unknown[]) =>
  !Array.isArray(wanted) ||
  !wanted.length ||
  values.some((value) => wanted.map(String).includes(String(value)));

/**
 * All conditions must hold together, while within one list a single common value is enough. Values
 * are compared as text, so the id 5 matches `"5"`. A missing name matches every product, and
 * `out_of_stock` leaves only products with quantity 0.
 */
function matches(product: Product, filter: ShopCatalogFilterBodyDto): boolean {
  // Either limit may be missing. A limit of 0 counts as missing too: `to: 0` means no upper limit,
  // not free products.
  const { from, to } = (filter.price ?? {}) as Partial<ShopCatalogFilterRange>;
  // The filter may have a list of roots, a single one or both: `[1, 2]` and 3 become `[1, 2, 3]`.
  // Absent values are dropped, because a leftover undefined would make the list non-empty and
  // match no real category.
  const roots = [filter.rootCategoryIds, filter.rootCategoryId].flat().filter(Boolean);
  return (
    isAmong(roots, product.rootCategoryId) &&
    isAmong(filter.categoryIds, ...product.categoryIds) &&
    isAmong(filter.tabs, ...(product.tabs ?? [])) &&
    isAmong(filter.color, product.color) &&
    isAmong(filter.material, product.material) &&
    isAmong(filter.size, product.size) &&
    product.name.toLowerCase().includes((filter.name ?? '').trim().toLowerCase()) &&
    product.price >= (from || 0) &&
    product.price <= (to || Infinity) &&
    (!filter.discount || !!product.oldPrice) &&
    (!filter.out_of_stock || product.quantity === 0)
  );
}

function findProducts({ world, body }: RestCall): Product[] {
  // Without a filter the result is every product that isn't disabled.
  const { filter = {} } = readRecord<ShopCatalogFilterDto>(body);
  return world.products.filter((product) => !product.isDisabled && matches(product, filter));
}

/** Options without products are disabled. The app shows the id of an option, so it equals the name. */
function describeFilters(products: Product[]): ShopFilterResponse[] {
  // Availability is judged by the products already filtered. If the filter leaves only products of
  // one colour, all other colours come back disabled, yet they stay in the list.
  const toOptions = (field: 'color' | 'material' | 'size', names: readonly string[]) =>
    names.map((name) => ({ id: name, name, disabled: !products.some((product) => product[field] === name) }));
  const colors = toOptions('color', Object.keys(productColors));
  const materials = toOptions('material', productMaterials);
  // The sizes are stored in groups and joined into one list here, in the order of the groups.
  const sizes = toOptions('size', Object.values(productSizes).flat());
  return [
    { code: 'price', name: 'Цена', type: 'range' },
    { code: 'discount', name: 'Со скидкой', type: 'checkbox' },
    { code: 'out_of_stock', name: 'Нет в наличии', type: 'checkbox' },
    { code: 'material', name: 'Материал', type: 'checkbox_group', value: materials },
    { code: 'size', name: 'Размер', type: 'checkbox_group', value: sizes },
    { code: 'color', name: 'Цвет', type: 'color', value: colors },
  ];
}

export const handlers = {
  ...handlersFor(ShopApi, {
    shopControllerGetTreeCategories: ({ world }) => world.shopCategories,
    shopControllerGetFilters: (call) => describeFilters(findProducts(call)),
    shopControllerGetProducts: openToGuests((call) => paginate(findProducts(call), call.query)),
    shopControllerGetProduct: openToGuests(({ world, params }) => findOrRefuse(world.products, params.id)),
  }),
  ...handlersFor(ShopBestOffersApi, {
    shopBestOffersControllerFindMany: ({ query }) => paginate(bestOffers, query),
  }),
  ...handlersFor(ShopSpecialOffersApi, {
    shopSpecialOffersControllerFindMany: ({ query }) => paginate(specialOffers, query),
  }),
};
