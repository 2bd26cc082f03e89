/*
 * Takes orders for car stickers through a general form endpoint and lists them for the user who
 * placed them. An order keeps just the sticker's id and the submitted payload, and the search
 * joins the sticker's details to it when it is read.
 */
import { randomUUID } from 'node:crypto';

import { UnifiedFormOrderEntityEnum } from '@/api/shop/enumerations';
import { type CreateUnifiedFormOrderDto, UnifiedFormApi } from '@/api/shop/UnifiedFormApi';

import { stickers } from '../../../data/shop/stickers';
import { refuse } from '../../../Refusal';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, paginate } from '../../routing/handler';

const { CarStickerForm } = UnifiedFormOrderEntityEnum;

export const handlers = handlersFor(UnifiedFormApi, {
  unifiedFormOrderControllerCreate: ({ world, body, requireUser }) => {
    const { entity, entityId, payload } = readRecord<CreateUnifiedFormOrderDto>(body);
    if (entity !== CarStickerForm) refuse(400, 'bad_request', 'Unknown kind of form.');
    // Date.parse gives NaN for a missing date as well as for unreadable text, so one test covers
    // both. The payload is tested first because its date is read next.
    if (!payload || Number.isNaN(Date.parse(payload.date)))
      refuse(400, 'bad_request', 'The date is missing.');
    const stickerId = findOrRefuse(stickers, entityId).id;
    // Placing the order at the front makes the search return the newest first.
    world.stickerOrders.unshift({ id: randomUUID(), userId: requireUser().id, stickerId, payload });
  },
  unifiedFormOrderControllerSearch: ({ world, query, requireUser }) => {
    if (query.get('type') !== CarStickerForm) refuse(400, 'bad_request', 'Unknown kind of form.');
    const orders = world.stickerOrders
      .filter(({ userId }) => userId === requireUser().id)
      .map(({ id, stickerId, payload }) => {
        // The details come from the current sticker list, so a sticker must stay in it as long as
        // orders refer to it.
        const { name, description, price, image } = findOrRefuse(stickers, stickerId);
        // Null fields become undefined, which JSON leaves out of the response.
        const item = {
          name,
          description: description ?? undefined,
          price: price ?? undefined,
          image: image ?? undefined,
        };
        return { id, entity: CarStickerForm, item, payload };
      });
    return paginate(orders, query);
  },
});
