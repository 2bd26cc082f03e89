import { defineApi } from '@/api/client/defineApi';
import type { ImageResponse } from '@/api/client/ImageResponse';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type {
  CreateUnifiedFormOrderDtoEntityEnum,
  UnifiedFormOrderEntityEnum,
  UnifiedFormTypeEnum,
} from './enumerations';

export interface CarStickerOrderPayload {
  /** 0 if the user selected no dealer. */
  dealerPointId: number;
  dealerName: string;
  /** Date and time of the visit. */
  date: string;
}

export interface CreateUnifiedFormOrderDto {
  entityId: string;
  entity: CreateUnifiedFormOrderDtoEntityEnum;
  payload: CarStickerOrderPayload;
}

export interface UnifiedFormOrder {
  id: string;
  entity: UnifiedFormOrderEntityEnum;
  item: { name: string; description?: string; price?: number; image?: ImageResponse };
  payload: CarStickerOrderPayload;
}

/** Orders of items that cannot be put into the cart. Currently only car stickers. */
export class UnifiedFormApi extends defineApi('UnifiedFormApi', '/shop', {
  unifiedFormOrderControllerCreate: op<[createUnifiedFormOrderDto: CreateUnifiedFormOrderDto]>(
    'POST',
    '/v1/unified-form',
    [json('createUnifiedFormOrderDto', 'required')],
    'secured',
  ),
  unifiedFormOrderControllerSearch: op<
    [type: UnifiedFormTypeEnum, pageTake?: number, pageSkip?: number],
    PagedListResponse<UnifiedFormOrder>
  >(
    'GET',
    '/v1/unified-form',
    [query('page[take]'), query('page[skip]'), query('type', 'required')],
    'secured',
  ),
}) {}
