/*
 * Describes two requests for car stickers: a paged list, optionally for one model, and the
 * submission of a form.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { CarStickerFormCreateDto, CarStickerResponse } from './carRecords';

/**
 * Only the form is marked 'secured' and sends a JSON body; the list has neither.
 */
export class CarStickersApi extends defineApi('CarStickersApi', '/content', {
  carStickersControllerCreateForm: op<[carStickerFormCreateDto: CarStickerFormCreateDto]>(
    'POST',
    '/v1/car-stickers/create-form',
    [json('carStickerFormCreateDto', 'required')],
    'secured',
  ),
  carStickersControllerFindMany: op<
    [pageTake?: number, pageSkip?: number, filterModelId?: string],
    PagedListResponse<CarStickerResponse>
  >('GET', '/v1/car-stickers', [query('page[take]'), query('page[skip]'), query('filter[modelId]')]),
}) {}
