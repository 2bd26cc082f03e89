import { differenceInMonths } from 'date-fns/differenceInMonths';

import { type RegulationStep, type ServiceLife, walkRegulations } from './walkRegulations';
import type { MaintenanceRegulation } from '../../regulationQueries';

const STEP_MONTHS = 12;
const STEP_KM = 10_000;

export interface TimelineRow extends Omit<RegulationStep, 'isAhead' | 'isDueSoon'> {
  isNext: boolean;
  isUpcoming: boolean;
}

/** For the car details: the last maintenance that is due soon, otherwise the first one in the future. */
export function findNextMaintenance(life: ServiceLife, now: Date) {
  const { steps, lastMileage } = walkRegulations(life, now);
  const step = steps.filter(({ isDueSoon }) => isDueSoon).at(-1) ?? steps.find(({ isAhead }) => isAhead);
  return { next: step?.item, lastMileage };
}

/** For the timeline. Unlike in `findNextMaintenance`, the first maintenance that is due soon is the next one. */
export function planTimeline(life: ServiceLife, now: Date) {
  const { steps, lastColumn, lastMileage } = walkRegulations(life, now);
  const upcoming = steps.find(({ isDueSoon }) => isDueSoon);

  let next: MaintenanceRegulation | undefined;
  const rows: TimelineRow[] = [];
  for (const step of steps) {
    const { isAhead, isDueSoon: _, ...row } = step;
    const deadline = next ? undefined : step.deadline;
    if (step === upcoming || (!next && isAhead)) next = step.item;
    rows.push({
      ...row,
      deadline,
      isNext: next?.maintenanceNumber === step.item.maintenanceNumber,
      isUpcoming: step === upcoming,
    });
  }

  const ageInMonths = life.dateOfPurchase && differenceInMonths(now, life.dateOfPurchase);
  return {
    rows,
    next,
    isUpcoming: !!upcoming,
    lastMileage,
    ageInMonths,
    /** A maintenance number: the marker moves there. */
    target: next?.maintenanceNumber ?? lastColumn ?? 0,
    /** Time until the next maintenance, as a share of a step. Negative if it is overdue. */
    rest:
      next?.pastMonths && ageInMonths !== undefined
        ? (next.pastMonths - ageInMonths) / Math.min(next.pastMonths, STEP_MONTHS)
        : 0,
  };
}

/** The last visit's mileage plus one step. Without a visit, the mileage of the regulation. */
export const getDueMileage = ({ pastMileage }: MaintenanceRegulation, lastMileage?: number): number =>
  lastMileage ? lastMileage + STEP_KM : (pastMileage ?? 0);
