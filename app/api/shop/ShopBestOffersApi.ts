import { defineApi } from '@/api/client/defineApi';
import type { CollectionFilter } from '@/api/client/defineCollectionApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

export interface ShopBestOfferResponse {
  id: string;
  name: string;
  /** Id of the model in the stock service. */
  rudeModelId: string;
  /** Selects the cars of the model in the stock service. */
  filters?: CollectionFilter;
}

export class ShopBestOffersApi extends defineApi('ShopBestOffersApi', '/shop', {
  shopBestOffersControllerFindMany: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<ShopBestOfferResponse>
  >('GET', '/v1/best-offers', [query('page[take]'), query('page[skip]')]),
}) {}
