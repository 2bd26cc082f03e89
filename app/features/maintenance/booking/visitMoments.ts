import { addMinutes } from 'date-fns/addMinutes';
import { startOfMinute } from 'date-fns/startOfMinute';

const QUARTER_HOUR_MINUTES = 15;

/** 10:00 and 10:14 become 10:15. */
export const getNextQuarterHour = (now = new Date()): Date =>
  addMinutes(startOfMinute(now), QUARTER_HOUR_MINUTES - (now.getMinutes() % QUARTER_HOUR_MINUTES));

/** Replaces a past time, for example after a change of only the day, with the next quarter of an hour. */
export const replacePastTime = (moment: Date, now = new Date()): Date =>
  moment < now ? getNextQuarterHour(now) : moment;
