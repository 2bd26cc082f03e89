import { startOfISOWeek } from 'date-fns/startOfISOWeek';
import { subMinutes } from 'date-fns/subMinutes';

// Read the offset each time: the time zone may change while the app runs, and plans would be saved at the wrong time.

/** UTC minus local time in minutes, for example -180 for UTC+3. */
export const getTimezoneOffset = () => new Date().getTimezoneOffset();

export const getStartOfWeekLocal = () => startOfISOWeek(new Date());

/** The start of the current week in UTC: Monday 00:00. */
export const getStartOfWeekUTC = () => subMinutes(getStartOfWeekLocal(), getTimezoneOffset());
