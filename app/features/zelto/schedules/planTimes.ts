import { addDays } from 'date-fns/addDays';
import { addMinutes } from 'date-fns/addMinutes';
import { format } from 'date-fns/format';
import { enUS } from 'date-fns/locale/en-US';
import { ru } from 'date-fns/locale/ru';

import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';
import { capitalizeFirstLetter } from '@/services/utils/texts';

import { getStartOfWeekLocal, getStartOfWeekUTC, getTimezoneOffset } from './timeZone';

/*
 * UTC: the car stores a plan as a minute of the UTC day with UTC weekdays, the app shows local time. Near midnight
 * the weekdays differ.
 */

/** In a list of ISO weekdays, marks a plan that runs once. */
export const ONE_OFF = 0;

export type WeekdayRecord = Record<number, boolean>;

export type PlanTime = Pick<ZAVSchedulePlan, 'startTime' | 'weekDays'>;

const MINUTES_PER_DAY = 1440;
const WEEK = [1, 2, 3, 4, 5, 6, 7];

const getTimeKey = ({ startTime, weekDays, duration }: PlanTime & { duration?: number }) =>
  JSON.stringify([startTime, [...weekDays].sort(), duration || 0]);

/** Plans of a schedule have no ids, so they are identified by their time. */
export const isAtSameTime =
  (plan: PlanTime & { duration?: number }) =>
  (other: PlanTime & { duration?: number }): boolean =>
    getTimeKey(other) === getTimeKey(plan);

/** Normalizes a minute outside 0-1439, and returns how weekdays shift with it. */
function wrap(minutes: number) {
  const days = Math.floor(minutes / MINUTES_PER_DAY);
  const shiftDay = (day: number) => {
    const shifted = day + days;
    if (shifted <= 0) return WEEK.length;
    return shifted > WEEK.length ? 1 : shifted;
  };
  return { minute: minutes - days * MINUTES_PER_DAY, shiftDay };
}

/** The local start minute, and a function that converts the plan's UTC weekdays to local ones. */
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

/** The days of a plan in local time. */
export function getSetWeekDays(plan?: Partial<PlanTime> | null): WeekdayRecord {
  const { shiftDay } = toLocalTime(plan?.startTime);
  return Object.fromEntries(
    (plan?.weekDays ?? []).map((day) => [day === ONE_OFF ? day : shiftDay(day), true]),
  );
}

/** Adds `false` for every day that is missing in the record. */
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

/** Enabled plans first, then the newest. */
export const sortZAVConfigPlans = (a: SortedPlan, b: SortedPlan): number =>
  Number(!!b.isEnabled) - Number(!!a.isEnabled) || toTime(b.createdAt) - toTime(a.createdAt);

/** Returns a sorted copy; an empty list if the response has no plans. */
export const sortPlans = <Plan extends SortedPlan>(plans?: readonly Plan[] | null): Plan[] =>
  [...(plans ?? [])].sort(sortZAVConfigPlans);
