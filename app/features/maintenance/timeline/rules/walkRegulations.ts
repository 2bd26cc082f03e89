import { addMonths } from 'date-fns/addMonths';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInMonths } from 'date-fns/differenceInMonths';

import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import { readDate } from '@/services/utils/dates';

import type { MaintenanceRegulation } from '../../regulationQueries';
import { getPerformedByColumn, isPerformed } from '../../serviceBook';

const DUE_SOON_DAYS = 30;

/** `regulations` is the plan, `entries` are the visits of the service book. */
export interface ServiceLife {
  regulations: readonly MaintenanceRegulation[];
  entries: readonly MaintenanceInfoResponse[];
  dateOfPurchase?: Date;
}

export interface RegulationStep {
  item: MaintenanceRegulation;
  /** The last regulation of the set, including those without a step. */
  isLast: boolean;
  /** The visit at which it was done. */
  maintenance?: MaintenanceInfoResponse;
  isMissed: boolean;
  /** Mileage at the previous visit. */
  lastMileage?: number;
  /** Undefined for columns that the service book has already passed. */
  deadline?: Date;
  isAhead: boolean;
  isDueSoon: boolean;
}

/**
 * Computes when each regulation is due. Numbers 0 and 1 count from the purchase, later ones from the last
 * visit before them. Regulations that add no months are skipped.
 */
export function walkRegulations({ regulations, entries, dateOfPurchase }: ServiceLife, now: Date) {
  const performed = getPerformedByColumn(entries);
  const lastColumn = entries.filter(isPerformed).at(-1)?.columnNumber;
  const nextColumn =
    lastColumn === undefined ? entries.find(({ isNext }) => isNext)?.columnNumber : lastColumn + 1;

  const steps: RegulationStep[] = [];
  let lastVisit: MaintenanceInfoResponse | undefined;
  let lastMileage: number | undefined;

  for (const [index, item] of regulations.entries()) {
    const number = item.maintenanceNumber;
    const previous = performed.get(Math.max(number - 1, 0));
    if (previous && previous.columnNumber > (lastVisit?.columnNumber ?? -1)) {
      lastVisit = previous;
      if (index > 0) lastMileage = previous.mileage ?? undefined;
    }

    const startVisit = number > 1 ? lastVisit : undefined;
    const months = (item.pastMonths ?? 0) - (startVisit?.monthCondition ?? 0);
    if (months === 0) continue;

    const start = startVisit?.dateClose ? readDate(startVisit.dateClose) : dateOfPurchase;
    const elapsed = start && (number <= 1 || startVisit) ? differenceInMonths(now, start) : 0;
    const due = start ? addMonths(start, months) : undefined;
    const deadline = nextColumn !== undefined && number >= nextColumn ? due : undefined;
    const maintenance = performed.get(number);
    const isOpen = !maintenance && number >= (lastColumn ?? 0);

    steps.push({
      item,
      isLast: index === regulations.length - 1,
      maintenance,
      isMissed: maintenance ? !!maintenance.isMissed : performed.has(number + 1),
      lastMileage,
      deadline,
      isAhead: !!deadline && deadline > now,
      isDueSoon:
        isOpen &&
        !!due &&
        isWithin(months - elapsed, 1) &&
        isWithin(differenceInCalendarDays(due, now), DUE_SOON_DAYS),
    });
  }
  return { steps, lastColumn, lastMileage };
}

const isWithin = (count: number, most: number) => count >= 0 && count <= most;
