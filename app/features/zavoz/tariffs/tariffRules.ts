import type { CurrentTariffResponse, TariffDuration, TariffResponse } from '@/api/telematics/tariffRecords';
import type { TariffDetails } from '@/services/constants/appConfig';
import { noBreakSpace } from '@/services/constants/characters';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { readDate } from '@/services/utils/dates';
import { lookUp } from '@/services/utils/lookUp';
import { formattedPrice } from '@/services/utils/numberFormats';

export enum TariffStatus {
  Active = 'ACTIVE',
  /** Awaits its payment. */
  Booked = 'BOOKED',
}

export interface AvailableTariffItem extends TariffResponse {
  /** Empty while the configuration names none. */
  name: string;
  isAlreadyActivated: boolean;
}

export type TariffsByDuration = Partial<Record<TariffDuration, AvailableTariffItem[]>>;

export const findTariffDetail = (details: readonly TariffDetails[] | undefined, code: string) =>
  details?.find(({ id }) => id === code) ?? null;

interface TariffSources {
  available?: readonly TariffResponse[];
  current?: readonly CurrentTariffResponse[];
  details?: readonly TariffDetails[];
}

/** The tariffs on offer by the length of their period; one without a length is not offered. */
export function groupTariffs({ available = [], current = [], details }: TariffSources, now = new Date()) {
  const codesInForce = current
    .filter(({ status, to }) => status === TariffStatus.Active && (readDate(to) ?? 0) >= now)
    .map(({ tariff }) => tariff.code);

  const groups: TariffsByDuration = {};
  for (const tariff of available) {
    if (!tariff.duration) continue;
    (groups[tariff.duration] ??= []).push({
      ...tariff,
      name: findTariffDetail(details, tariff.code)?.name ?? '',
      isAlreadyActivated: codesInForce.includes(tariff.code),
    });
  }
  return groups;
}

export const describeDuration = (duration: string | null | undefined) =>
  lookUp(localizedStrings.telematics.zavozTariffs.duration, duration);

/** One period with its length, "390 ₽ per month"; of several the sum alone. */
export function describePrice({ price, duration }: TariffResponse, count = 1): string {
  const period = count === 1 && lookUp(localizedStrings.telematics.zavozTariffs.per, duration);
  return [formattedPrice(price * count), period].filter(Boolean).join(noBreakSpace);
}
