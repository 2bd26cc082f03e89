import { addDays } from 'date-fns/addDays';
import { addMinutes } from 'date-fns/addMinutes';
import { format } from 'date-fns/format';
import { enUS } from 'date-fns/locale/en-US';
import { ru } from 'date-fns/locale/ru';

import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';
import { capitalizeFirstLetter } from '@/services/utils/texts';

import { getStartOfWeekLocal, getStartOfWeekUTC, getTimezoneOffset } from './timeZone';

/*
 * The car keeps a plan as a minute of the UTC day with UTC weekdays; people think in local time. Near midnight
 * the two fall on different days.
 */

/** Stands among the ISO weekdays for a plan that runs once. */
export const ONE_OFF = 0;

/** By ISO weekday, or `ONE_OFF`. */
export type WeekdayRecord = Record<number, boolean>;

export type PlanTime = Pick<ZAVSchedulePlan, 'startTime' | 'weekDays'>;

const DAY = 1440;
const WEEK = [1, 2, 3, 4, 5, 6, 7];

const getTimeKey = ({ startTime, weekDays, duration }: PlanTime & { duration?: number }) =>
  JSON.stringify([startTime, [...weekDays].sort(), duration || 0]);

/** By this alone a plan of a schedule is known: the car gives it no id. */
export const isAtSameTime =
  (plan: PlanTime & { duration?: number }) =>
  (other: PlanTime & { duration?: number }): boolean =>
    getTimeKey(other) === getTimeKey(plan);

/** A minute that has left its day, as a minute of the day that it has reached. */
function wrap(minutes: number) {
  const days = Math.floor(minutes / DAY);
  const shiftDay = (day: number) => {
    const shifted = day + days;
    if (shifted <= 0) return WEEK.length;
    return shifted > WEEK.length ? 1 : shifted;
  };
  return { minute: minutes - days * DAY, shiftDay };
}

/** The local minute of a plan's start, and the local weekday for each of its own. */
export const toLocalTime = (startTime = 0) => wrap(startTime - getTimezoneOffset());

export function convertScheduleFormTypeToDto(
  { startTime, weekdays }: { startTime: Date; weekdays: Partial<WeekdayRecord> },
  noOneOff = false,
): { startTimeUTC: number; weekDays: number[] } {
  const { minute, shiftDay } = wrap(startTime.getHours() * 60 + startTime.getMinutes() + getTimezoneOffset());
  const isOneOff = weekdays[ONE_OFF] && !noOneOff;
  return {
    startTimeUTC: minute,
    weekDays: isOneOff ? [ONE_OFF] : WEEK.filter((day) => weekdays[day]).map(shiftDay),
  };
}

/** The local days of a plan. */
export function getSetWeekDays(plan?: Partial<PlanTime> | null): WeekdayRecord {
  const { shiftDay } = toLocalTime(plan?.startTime);
  return Object.fromEntries(
    (plan?.weekDays ?? []).map((day) => [day === ONE_OFF ? day : shiftDay(day), true]),
  );
}

/** A switch for every day that a form offers. */
export const getConfigWeekdays = (
  weekdays?: Partial<WeekdayRecord> | null,
  noOneOff = false,
): WeekdayRecord =>
  Object.fromEntries((noOneOff ? WEEK : [ONE_OFF, ...WEEK]).map((day) => [day, !!weekdays?.[day]]));

function nameWeekday(day: number, locale: string): string {
  const date = addDays(getStartOfWeekLocal(), day - 1);
  const name = locale === 'ru' ? format(date, 'EEEEEE', { locale: ru }) : format(date, 'E', { locale: enUS });
  return capitalizeFirstLetter(name, true);
}

export function getZeltoTelematicsScheduleDescription(
  startTime: number,
  weekDays: readonly number[],
  locale: string,
  oneOffText: string,
  everyDayText: string,
): { startDate: Date; frequencyDescription: string } {
  const describe = () => {
    if (WEEK.every((day) => weekDays.includes(day))) return everyDayText;
    if (weekDays.includes(ONE_OFF)) return oneOffText;
    const { shiftDay } = toLocalTime(startTime);
    return weekDays.map((day) => nameWeekday(shiftDay(day), locale)).join(', ');
  };
  return { startDate: addMinutes(getStartOfWeekUTC(), startTime), frequencyDescription: describe() };
}

type SortedPlan = Pick<ZAVSchedulePlan, 'isEnabled' | 'createdAt'>;

const toTime = (createdAt: SortedPlan['createdAt']) =>
  createdAt ? Number(createdAt) || Date.parse(String(createdAt)) || 0 : 0;

/** Plans that are switched on first, among equals the newest. */
export const sortZAVConfigPlans = (a: SortedPlan, b: SortedPlan): number =>
  Number(!!b.isEnabled) - Number(!!a.isEnabled) || toTime(b.createdAt) - toTime(a.createdAt);

/** A sorted copy; an answer without its list has no plans. */
export const sortPlans = <Plan extends SortedPlan>(plans?: readonly Plan[] | null): Plan[] =>
  [...(plans ?? [])].sort(sortZAVConfigPlans);
