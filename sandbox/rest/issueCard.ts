/*
 * Checks the owner's data for a road assistance card and issues or renews the card of a car. Cards
 * and renewal tasks are kept in `world` by vin, with at most one of each per car. The two
 * functions don't call each other, so a caller that needs the check must run it before issuing.
 */
import type { CreateRoadAssistanceCardDto } from '@/api/users/userCarRecords';

import type { Car } from '../data/cars';
import { isoFromNow } from '../data/dates';
import { createFirstCard } from '../data/service/roadAssistance';
import type { World } from '../data/world';
import { Refusal, refuse } from '../Refusal';

type Owner = Partial<Pick<CreateRoadAssistanceCardDto, 'firstName' | 'lastName' | 'phone'>>;

/** Returns all errors in one response. */
export function requireCardOwner({ firstName, lastName, phone }: Owner = {}): void {
  const faults = [
    ...(firstName?.trim() && lastName?.trim() ? [] : ['Укажите имя и фамилию']),
    ...(phone?.replace(/\D/g, '').length === 11 ? [] : ['В номере телефона должно быть 11 цифр']),
  ];
  if (faults.length) throw new Refusal(400, { message: [...faults, 'Исправьте данные и отправьте снова'] });
}

/** A first card is issued at once. A renewal becomes a task that waits until the current card ends. */
export function issueCard(world: World, { vin, brandId }: Car): void {
  if (world.roadAssistanceTasks[vin]) refuse(409, 'already_exists', 'Продление уже заказано');
  const card = world.roadAssistanceCards[vin];
  if (card) {
    // ISO dates in one format sort as text, so `[1]` is the later one: a renewal never starts
    // before the current card ends.
    world.roadAssistanceTasks[vin] = { startDate: [card.validUntil, isoFromNow(1)].sort()[1]! };
    return;
  }
  // Only visits with a maintenance number count. The length check below matters, because
  // `Math.max` of an empty list is -Infinity.
  const maintenances = world.serviceVisits.flatMap((visit) =>
    visit.Vin === vin ? (visit.maintenanceNumber ?? []) : [],
  );
  world.roadAssistanceCards[vin] = {
    ...createFirstCard(vin),
    ...(brandId === 302 && { provider: 'zirir' }),
    ...(maintenances.length > 0 && { typeCard: 'sara', maintenanceNumber: Math.max(...maintenances) }),
  };
}
