import { differenceInDays } from 'date-fns/differenceInDays';

import { VidodCardResponseTypeCardEnum } from '@/api/users/enumerations';
import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import type { VidodCardResponse } from '@/api/users/userCarRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import { parseWarrantyDate } from '@/features/cars/parseWarrantyDate';
import { readDate } from '@/services/utils/dates';

type Visit = Pick<MaintenanceInfoResponse, 'dateClose' | 'columnNumber'> | null;
type AssistanceCard = Pick<VidodCardResponse, 'typeCard' | 'maintenanceNumber'> | null;

const ACTIVATION_DAYS = 30;
/** Cars that were sold or serviced in this year can get a Tera card at any time. */
const TERA_OPEN_YEAR = 2026;

const isRecent = (date: Date | undefined, now: Date) =>
  !!date && differenceInDays(now, date) < ACTIVATION_DAYS;

const getCloseDate = (visit?: Visit) => readDate(visit?.dateClose);

/** If the car already has a card for a maintenance, only a later maintenance allows a new one. */
function earnsNewCard(visit?: Visit, card?: AssistanceCard): boolean {
  if (!card || card.typeCard === VidodCardResponseTypeCardEnum.Rsa) return true;
  return card.maintenanceNumber != null && !!visit?.dateClose && visit.columnNumber > card.maintenanceNumber;
}

/** The card for new cars. */
export const isRSAAvailable = (warrantyBeginDate?: string | null, now = new Date()): boolean =>
  isRecent(parseWarrantyDate(warrantyBeginDate), now);

/** The card for cars after a maintenance. */
export const getIsSARAAvailable = (visit?: Visit, card?: AssistanceCard, now = new Date()): boolean =>
  isRecent(getCloseDate(visit), now) && earnsNewCard(visit, card);

/** The card of Lunaro's own programme. */
export function getIsLunaroTeraAvailable(
  visit?: Visit,
  car?: Pick<ClientCar, 'warrantyBeginDate'> | null,
  card?: AssistanceCard,
  now = new Date(),
): boolean {
  const years = [
    parseWarrantyDate(car?.warrantyBeginDate)?.getUTCFullYear(),
    getCloseDate(visit)?.getFullYear(),
  ];
  return years.includes(TERA_OPEN_YEAR) ? earnsNewCard(visit, card) : getIsSARAAvailable(visit, card, now);
}
