import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import type { RoadAssistanceTaskResponse, VidodCardResponse } from '@/api/users/userCarRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import { readDate } from '@/services/utils/dates';

import { getIsLunaroTeraAvailable, getIsSARAAvailable, isRSAAvailable } from '../availability';
import { isPremiumBrand } from '../brandProgrammes';

export interface ActivationFacts {
  brand?: number | string;
  car?: Pick<ClientCar, 'warrantyBeginDate'>;
  card?: Pick<VidodCardResponse, 'typeCard' | 'maintenanceNumber'> | null;
  task?: RoadAssistanceTaskResponse | null;
  visits?: readonly Pick<MaintenanceInfoResponse, 'dateClose' | 'isPassed' | 'columnNumber'>[];
  isZirirOpen?: boolean;
}

/** "earned": after a maintenance, or by the premium programme. "newCar": the first card of a new car. */
export type Activation = 'renewalFailed' | 'renewalScheduled' | 'earned' | 'newCar' | 'unavailable';

/** What the user can do about the car's card. The first matching rule wins. */
export function getCardActivation(
  { brand, car, card, task, visits = [], isZirirOpen }: ActivationFacts,
  now = new Date(),
): Activation {
  const visit = visits.filter(({ dateClose, isPassed }) => dateClose && isPassed).at(-1);

  if ((readDate(task?.startDate) ?? now) < now) return 'renewalFailed';
  if (task && card) return 'renewalScheduled';
  if (isPremiumBrand(brand) && isZirirOpen && getIsLunaroTeraAvailable(visit, car, card, now))
    return 'earned';
  if (getIsSARAAvailable(visit, card, now)) return 'earned';
  if (!card && isRSAAvailable(car?.warrantyBeginDate, now)) return 'newCar';
  return 'unavailable';
}
