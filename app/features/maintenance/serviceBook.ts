import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import { parseWarrantyDate } from '@/features/cars/parseWarrantyDate';

/** The first day of the warranty, at local midnight. Undefined if the dealer's text contains no valid date. */
export function getPurchaseDate(car?: Pick<ClientCar, 'warrantyBeginDate'>): Date | undefined {
  const day = parseWarrantyDate(car?.warrantyBeginDate);
  return day && new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate());
}

export const isPerformed = ({ dateClose, isPassed }: MaintenanceInfoResponse): boolean =>
  !!dateClose && !!isPassed;

/** If a column has several entries, the last one counts. */
export const getPerformedByColumn = (entries: readonly MaintenanceInfoResponse[]) =>
  new Map(entries.filter(isPerformed).map((entry) => [entry.columnNumber, entry]));
