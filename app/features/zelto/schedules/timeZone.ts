import { startOfISOWeek } from 'date-fns/startOfISOWeek';
import { subMinutes } from 'date-fns/subMinutes';

// Asked anew each time: the app outlives a flight, and an old offset would move every plan that is saved after it.

/** UTC minus local time, in minutes: -180 three hours east of UTC. */
export const getTimezoneOffset = () => new Date().getTimezoneOffset();

export const getStartOfWeekLocal = () => startOfISOWeek(new Date());

/** Monday 00:00 UTC of that week. */
export const getStartOfWeekUTC = () => subMinutes(getStartOfWeekLocal(), getTimezoneOffset());
