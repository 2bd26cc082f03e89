/*
 * Works out which starts of the enabled plans fall on today and tomorrow in local time. Each
 * stored start time is converted to a local minute and a day shift, matched against the two ISO
 * weekdays and filed under its minute. Of two plans with the same day and minute, the later one in
 * the list therefore remains.
 */
import { addDays } from 'date-fns/addDays';
import { getISODay } from 'date-fns/getISODay';
import { setMinutes } from 'date-fns/setMinutes';
import { startOfDay } from 'date-fns/startOfDay';

import { ONE_OFF, type PlanTime, toLocalTime } from './planTimes';

/** The starts of one day, by local minute of the day. */
export type DayStarts<Plan> = Record<number, { plan?: Plan; localDate: Date }>;

/** Returns when the enabled plans start today and tomorrow. `result` contains both days by ISO weekday. */
export function calculatePreparation<Plan extends PlanTime & { isEnabled: boolean }>(
  plans: readonly Plan[] | null | undefined,
  keepPlan = false,
  now = new Date(),
) {
  const today = startOfDay(now);
  const tomorrow = addDays(today, 1);
  const [todayDay, tomorrowDay] = [getISODay(today), getISODay(tomorrow)];
  const todayStarts: DayStarts<Plan> = {};
  const tomorrowStarts: DayStarts<Plan> = {};

  for (const plan of plans ?? []) {
    if (!plan.isEnabled) continue;
    const { minute, shiftDay } = toLocalTime(plan.startTime);
    // `setMinutes` carries values above 59 into the hours: minute 450 counted from midnight gives
    // 07:30.
    const startOn = (day: Date) => ({ ...(keepPlan && { plan }), localDate: setMinutes(day, minute) });
    // Matters only for one-off plans. At 10:00, minute 540 (09:00) has passed and moves to
    // tomorrow; a start exactly at `now` stays today.
    const nextDay = setMinutes(today, minute) < now ? tomorrowDay : todayDay;
    const days = plan.weekDays.includes(ONE_OFF) ? [nextDay] : plan.weekDays.map(shiftDay);
    if (days.includes(todayDay)) todayStarts[minute] = startOn(today);
    if (days.includes(tomorrowDay)) tomorrowStarts[minute] = startOn(tomorrow);
  }

  return {
    hasTodayRecords: Object.keys(todayStarts).length > 0,
    hasTomorrowRecords: Object.keys(tomorrowStarts).length > 0,
    result: { [todayDay]: todayStarts, [tomorrowDay]: tomorrowStarts },
    today,
    tomorrow,
    todayDay,
    tomorrowDay,
  };
}
