import { differenceInMonths } from 'date-fns/differenceInMonths';

import { type RegulationStep, type ServiceLife, walkRegulations } from './walkRegulations';
import type { MaintenanceRegulation } from '../../regulationQueries';

const MONTHS_IN_STEP = 12;
const KILOMETRES_IN_STEP = 10_000;

export interface TimelineRow extends Omit<RegulationStep, 'isAhead' | 'isDueSoon'> {
  isNext: boolean;
  isUpcoming: boolean;
}

/** The maintenance that a car's details remind of: the last one that is due soon, else the first that lies ahead. */
export function findNextMaintenance(life: ServiceLife, now: Date) {
  const { steps, lastMileage } = walkRegulations(life, now);
  const step = steps.filter(({ isDueSoon }) => isDueSoon).at(-1) ?? steps.find(({ isAhead }) => isAhead);
  return { next: step?.item, lastMileage };
}

/** The rows of the timeline and the car's place among them. Here the first maintenance that is due soon wins. */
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
    /** In maintenance numbers. */
    target: next?.maintenanceNumber ?? lastColumn ?? 0,
    /** The share of a step that is still to go; below 0 for a car that is older than the regulation says. */
    rest:
      next?.pastMonths && ageInMonths !== undefined
        ? (next.pastMonths - ageInMonths) / Math.min(next.pastMonths, MONTHS_IN_STEP)
        : 0,
  };
}

/** One step after the last visit, or what the regulation says for a car without any. */
export const getDueMileage = ({ pastMileage }: MaintenanceRegulation, lastMileage?: number): number =>
  lastMileage ? lastMileage + KILOMETRES_IN_STEP : (pastMileage ?? 0);
