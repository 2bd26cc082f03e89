/*
 * Lists the stickers of the wrapped model and checks sticker requests against the same list.
 */
import type { CarStickerFormCreateDto } from '@/api/content/carRecords';
import { CarStickersApi } from '@/api/content/CarStickersApi';

import { stickers, WRAPPED_MODEL_ID } from '../../../data/shop/stickers';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, paginate } from '../../routing/handler';

export const handlers = handlersFor(CarStickersApi, {
  carStickersControllerFindMany: ({ query }) => {
    // A request without a model gets the stickers; another model gets an empty page, not a
    // refusal.
    const modelId = query.get('filter[modelId]') ?? WRAPPED_MODEL_ID;
    return paginate(modelId === WRAPPED_MODEL_ID ? stickers : [], query);
  },
  /** Not stored: staff read the request, no operation returns it. */
  carStickersControllerCreateForm: ({ body }) => {
    // Called only for its refusal of an unknown sticker id.
    findOrRefuse(stickers, readRecord<CarStickerFormCreateDto>(body).carStickerId);
  },
});
