/*
 * Lists the stickers for a single car model and defines the shape of an order for one. Each
 * sticker takes its id, internal id and picture name from its key in wraps, so renaming a design
 * changes all three.
 */
import type { CarStickerResponse } from '@/api/content/carRecords';
import type { CarStickerOrderPayload } from '@/api/shop/UnifiedFormApi';

import { landscape } from '../../pictures/pictures';
import type { wraps } from '../../pictures/wraps';

export interface StickerOrder {
  id: string;
  userId: string;
  stickerId: string;
  payload: CarStickerOrderPayload;
}

/** The only model that has stickers, by its id in the content service. */
export const WRAPPED_MODEL_ID = 'model-12';

/**
 * The fields are limited to name, description and price, so they leave the derived ids alone.
 * Description and price may be absent, as "pixels" shows with neither.
 */
const sticker = (
  design: keyof typeof wraps,
  externalId: string,
  fields: Pick<CarStickerResponse, 'name' | 'description' | 'price'>,
): CarStickerResponse => ({
  id: `sticker-${design}`,
  internalId: design,
  externalId,
  image: landscape(`${design}-FFFFF0`),
  ...fields,
});

export const stickers = [
  sticker('stripes', 'W12-001', {
    name: 'Гоночные полосы',
    description: 'Две глянцевые полосы вдоль всего борта. Оклейка занимает около трёх часов.',
    price: 14_900,
  }),
  sticker('flames', 'W12-002', { name: 'Пламя', price: 24_500 }),
  sticker('peaks', 'W12-003', {
    name: 'Горный хребет "Алтай" на рассвете',
    description: 'Матовая плёнка с защитой от выцветания. Снимается без следов на краске.',
    price: 32_000,
  }),
  sticker('pixels', 'W12-004', { name: 'Пиксели' }),
];
