import { addMinutes } from 'date-fns/addMinutes';
import { startOfMinute } from 'date-fns/startOfMinute';

const QUARTER = 15;

/** 10:00 and 10:14 become 10:15. */
export const getNextQuarterHour = (now = new Date()): Date =>
  addMinutes(startOfMinute(now), QUARTER - (now.getMinutes() % QUARTER));

/** A change of the day keeps the time, which may have passed on the new one. */
export const keepAhead = (moment: Date, now = new Date()): Date =>
  moment < now ? getNextQuarterHour(now) : moment;
