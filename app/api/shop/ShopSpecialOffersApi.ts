import { defineApi } from '@/api/client/defineApi';
import type { ImageResponse } from '@/api/client/ImageResponse';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { ShopCatalogFilterBodyDto } from './catalogRecords';

/** A card that opens one product or a list of products. */
export interface ShopSpecialOfferResponse {
  title?: string;
  text?: string;
  /** "GRAY", "RED", "GREEN" or "MAIN". Use "GRAY" for other values. */
  color?: string;
  image?: ImageResponse;
  /** If present, `filters` is ignored. */
  shopProductId?: string;
  filters?: ShopCatalogFilterBodyDto;
}

export class ShopSpecialOffersApi extends defineApi('ShopSpecialOffersApi', '/shop', {
  shopSpecialOffersControllerFindMany: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<ShopSpecialOfferResponse>
  >('GET', '/v1/special-offers', [query('page[take]'), query('page[skip]')]),
}) {}
