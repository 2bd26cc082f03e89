import { startOfISOWeek } from 'date-fns/startOfISOWeek';
import { subMinutes } from 'date-fns/subMinutes';

// Taken once: a plan that is read and saved again must not move because the phone has changed its zone between.

/** UTC minus local time, in minutes: -180 three hours east of UTC. */
export const timezoneOffset = new Date().getTimezoneOffset();

export const startOfWeekLocal = startOfISOWeek(new Date());

/** Monday 00:00 UTC of that week. */
export const startOfWeekUTC = subMinutes(startOfWeekLocal, timezoneOffset);
