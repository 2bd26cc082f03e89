import { differenceInDays } from 'date-fns/differenceInDays';

const DAYS_AFTER_SENT = 60;
const DAYS_AFTER_SHOWN = 30;
const FIRST_SURVEY_START = 10;

export interface AppSurveyHistory {
  /** ISO 8601 dates. */
  completedAt?: string;
  shownAt?: string;
  /** Number of app starts, including this one. Counted only until the first survey. */
  startCount: number;
}

/** The first survey is due after some app starts, the next ones some days after the last survey. */
export function isAppSurveyDue({ completedAt, shownAt, startCount }: AppSurveyHistory, now: Date): boolean {
  // An invalid date results in NaN days, so the survey is never due.
  if (completedAt) return differenceInDays(now, completedAt) >= DAYS_AFTER_SENT;
  if (shownAt) return differenceInDays(now, shownAt) >= DAYS_AFTER_SHOWN;
  return startCount >= FIRST_SURVEY_START;
}
