/*
 * Holds the rules for presenting tariffs: grouping the offers, finding their configured names, and
 * describing durations and prices. The functions work on their arguments and the shared localized
 * strings, without hooks, so they can be called outside components.
 */
import type { CurrentTariffResponse, TariffDuration, TariffResponse } from '@/api/telematics/tariffRecords';
import type { TariffDetails } from '@/services/constants/appConfig';
import { noBreakSpace } from '@/services/constants/characters';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { readDate } from '@/services/utils/dates';
import { lookUp } from '@/services/utils/lookUp';
import { formattedPrice } from '@/services/utils/numberFormats';

export enum TariffStatus {
  Active = 'ACTIVE',
  /** Not paid yet. */
  Booked = 'BOOKED',
}

export interface AvailableTariffItem extends TariffResponse {
  /** Empty if the app configuration has no name for it. */
  name: string;
  /**
   * True if the car has an active tariff with the same code that has not ended yet.
   */
  isAlreadyActivated: boolean;
}

/**
 * A duration without tariffs has no key at all, so a group may be undefined but is never empty
 * when built by `groupTariffs`.
 */
export type TariffsByDuration = Partial<Record<TariffDuration, AvailableTariffItem[]>>;

export const findTariffDetail = (details: readonly TariffDetails[] | undefined, code: string) =>
  details?.find(({ id }) => id === code) ?? null;

interface TariffSources {
  available?: readonly TariffResponse[];
  current?: readonly CurrentTariffResponse[];
  details?: readonly TariffDetails[];
}

/** Groups the available tariffs by duration. Leaves out tariffs without a duration. */
export function groupTariffs({ available = [], current = [], details }: TariffSources, now = new Date()) {
  // A date that cannot be read becomes 0, which is earlier than `now`, so the tariff does not
  // count as active. An end equal to `now` still does.
  const activeCodes = current
    .filter(({ status, to }) => status === TariffStatus.Active && (readDate(to) ?? 0) >= now)
    .map(({ tariff }) => tariff.code);

  const groups: TariffsByDuration = {};
  for (const tariff of available) {
    if (!tariff.duration) continue;
    // The first tariff of a duration creates its group, and the next ones are added to it, so each
    // group keeps the order of `available`.
    (groups[tariff.duration] ??= []).push({
      ...tariff,
      name: findTariffDetail(details, tariff.code)?.name ?? '',
      isAlreadyActivated: activeCodes.includes(tariff.code),
    });
  }
  return groups;
}

export const describeDuration = (duration: string | null | undefined) =>
  lookUp(localizedStrings.telematics.zavozTariffs.duration, duration);

/** "390 ₽ per month" for one period, only the total for several. */
export function describePrice({ price, duration }: TariffResponse, count = 1): string {
  // With a price of 390, a count of 1 gives the price and the period. A count of 3 makes `period`
  // false, which the filter drops, and leaves the total of 390 × 3 = 1170. The no-break space
  // keeps the price and the period on one line.
  const period = count === 1 && lookUp(localizedStrings.telematics.zavozTariffs.per, duration);
  return [formattedPrice(price * count), period].filter(Boolean).join(noBreakSpace);
}
