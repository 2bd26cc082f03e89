/*
 * Creates roadside assistance cards and their renewal tasks, both keyed by VIN. Dates are offsets
 * from now, so a card keeps the same number of days left on each call.
 */
import type { RoadAssistanceTaskResponse, VidodCardResponse } from '@/api/users/userCarRecords';

import { isoFromNow } from '../dates';

const CARD_LIFE_DAYS = 365;

/**
 * The last seven characters of the VIN end the card number: XAVX12F00P0001001 gives 77000001001. A
 * card issued 180 days ago has 185 days left.
 */
export const createFirstCard = (vin: string, daysAgo = 0): VidodCardResponse => ({
  provider: 'vidod',
  cardNumber: `7700${vin.slice(-7)}`,
  validUntil: isoFromNow(CARD_LIFE_DAYS - daysAgo),
  typeCard: 'rsa',
});

/** By VIN. README.md explains which car shows which case. */
export const createRoadAssistanceCards = (): Record<string, VidodCardResponse> => {
  // Returns an object with one entry, ready to spread. `fields` comes last and so overrides the
  // defaults.
  const card = (vin: string, daysAgo: number, fields?: Partial<VidodCardResponse>) => ({
    [vin]: { ...createFirstCard(vin, daysAgo), ...fields },
  });
  // The last card ran out four days ago, the same day its renewal task was due to start.
  return {
    ...card('XLNY23C31P0000102', 215, { provider: 'zirir' }),
    ...card('XAVX12F00P0001001', 180),
    ...card('XAVX12F00P0001005', 180),
    ...card('XAVX12F00P0001013', 140, { typeCard: 'sara', maintenanceNumber: 3 }),
    ...card('XAVX14F00P0001016', CARD_LIFE_DAYS + 4),
  };
};

/** By VIN: a pending renewal and a failed one. */
export const createRoadAssistanceTasks = (): Record<string, RoadAssistanceTaskResponse> => ({
  XAVX12F00P0001005: { startDate: isoFromNow(CARD_LIFE_DAYS - 180) },
  XAVX14F00P0001016: { startDate: isoFromNow(-4) },
});

/** Document titles by slug. */
export const assistanceTerms = new Map([
  ['ARVEL_assistance', 'ARVEL Assistance'],
  ['LUNARO_assistance', 'LUNARO Assistance'],
  ['TAVRIN_assistance', 'TAVRIN Assistance'],
  ['lunaro-assistance', 'LUNARO Assistance Premium'],
]);
