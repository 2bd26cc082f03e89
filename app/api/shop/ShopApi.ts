/*
 * Describes the catalogue of the shop: categories, filters, products and purchase requests. The
 * filters come first in the flow, since the `code` of each one becomes a key in the body that
 * selects products. That body is why reading filters and products uses POST, while paging and
 * sorting stay in the query.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type {
  ShopCatalogFilterDto,
  ShopFilterResponse,
  ShopProductResponse,
  ShopTreeCategoryResponse,
} from './catalogRecords';
import type {
  ShopControllerGetProductsSortFieldEnum,
  ShopControllerGetProductsSortOrderEnum,
} from './enumerations';

/**
 * Becomes the arguments `pageTake` and `pageSkip`. The array itself is also passed on below, so it
 * must not be changed in place.
 */
const page = [query('page[take]'), query('page[skip]')];

/**
 * Required arguments precede optional ones in a call, whatever their place in the parameter list.
 * `shopControllerGetProducts(dto, 20, 40)` therefore sends `dto` as the body, with `page[take]` 20
 * and `page[skip]` 40.
 */
export class ShopApi extends defineApi('ShopApi', '/shop', {
  shopControllerGetFilters: op<[shopCatalogFilterDto: ShopCatalogFilterDto], ShopFilterResponse[]>(
    'POST',
    '/v1/filters',
    [json('shopCatalogFilterDto', 'required')],
  ),
  shopControllerGetProduct: op<[id: string], ShopProductResponse>('GET', '/v1/products/{id}', [], 'secured'),
  shopControllerGetProducts: op<
    [
      shopCatalogFilterDto: ShopCatalogFilterDto,
      pageTake?: number,
      pageSkip?: number,
      sortField?: ShopControllerGetProductsSortFieldEnum,
      sortOrder?: ShopControllerGetProductsSortOrderEnum,
    ],
    PagedListResponse<ShopProductResponse>
  >(
    'POST',
    '/v1/products',
    [...page, query('sort[field]'), query('sort[order]'), json('shopCatalogFilterDto', 'required')],
    'secured',
  ),
  shopControllerGetRelevantProducts: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<ShopProductResponse>
  >('GET', '/v1/products/relevant', page, 'secured'),
  shopControllerGetTreeCategories: op<[], ShopTreeCategoryResponse[]>('GET', '/v1/tree-categories'),
  shopControllerSendRequest: op<[shopRequestDto: Record<string, unknown>]>('POST', '/v1/requests', [
    json('shopRequestDto', 'required'),
  ]),
  shopControllerSendRequestProductInStock: op<[shopRequestProductInStockDto: Record<string, unknown>]>(
    'POST',
    '/v1/requests/product-in-stock',
    [json('shopRequestProductInStockDto', 'required')],
  ),
}) {}
