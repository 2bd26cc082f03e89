import type { RoadAssistanceTaskResponse, VidodCardResponse } from '@/api/users/userCarRecords';

import { isoFromNow } from './dates';

const CARD_LIFE_DAYS = 365;

/** The first card of a car, issued so many days ago. */
export const createFirstCard = (vin: string, daysAgo = 0): VidodCardResponse => ({
  provider: 'vidod',
  cardNumber: `7700${vin.slice(-7)}`,
  validUntil: isoFromNow(CARD_LIFE_DAYS - daysAgo),
  typeCard: 'rsa',
});

/** By VIN. */
export const createRoadAssistanceCards = (): Record<string, VidodCardResponse> =>
  Object.fromEntries(
    ['XAVX12F00P0001001', 'XAVX12F00P0001005'].map((vin) => [vin, createFirstCard(vin, 180)]),
  );

/** Renewals that lie ahead, by VIN. */
export const createRoadAssistanceTasks = (): Record<string, RoadAssistanceTaskResponse> => ({
  XAVX12F00P0001005: { startDate: isoFromNow(CARD_LIFE_DAYS - 180) },
});
