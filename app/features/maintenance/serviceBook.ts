import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import { parseWarrantyDate } from '@/features/cars/parseWarrantyDate';

/** Local midnight of the day on which the car's warranty began; nothing when the dealer's text names no day. */
export function getPurchaseDate(car?: Pick<ClientCar, 'warrantyBeginDate'>): Date | undefined {
  const day = parseWarrantyDate(car?.warrantyBeginDate);
  return day && new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate());
}

export const isPerformed = ({ dateClose, isPassed }: MaintenanceInfoResponse): boolean =>
  !!dateClose && !!isPassed;

/** A later entry of a column replaces an earlier one. */
export const getPerformedByColumn = (entries: readonly MaintenanceInfoResponse[]) =>
  new Map(entries.filter(isPerformed).map((entry) => [entry.columnNumber, entry]));
