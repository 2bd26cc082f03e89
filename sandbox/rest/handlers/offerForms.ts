/*
 * Accepts an offer form with contact data and saves it in `world.dealerRequests`.
 */
import { type OfferForm, OfferFormsApi } from '@/api/offerForms/OfferFormsApi';

import { refuse } from '../../Refusal';
import { findOrRefuse, readRecord } from '../findOrRefuse';
import { handlersFor } from '../routing/handler';

export const handlers = handlersFor(OfferFormsApi, {
  v1FormPost: ({ world, body }) => {
    const { data } = readRecord<OfferForm>(body);
    if (!data?.phone || !data.city || !data.personal_data)
      return refuse(400, 'bad_request', 'Заполните все поля заявки.');
    // Called only for its check: a vehicle that isn't in stock is refused before anything is
    // saved.
    findOrRefuse(world.stock.vehicles_vehicles ?? [], data.vehicle?.id);
    world.dealerRequests.push({ kind: 'offer', ...data });
  },
});
