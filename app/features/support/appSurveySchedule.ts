import { differenceInDays } from 'date-fns/differenceInDays';

const DAYS_AFTER_SENT = 60;
const DAYS_AFTER_SHOWN = 30;
const FIRST_SURVEY_START = 10;

export interface AppSurveyHistory {
  /** ISO 8601 texts. */
  completedAt?: string;
  shownAt?: string;
  /** Starts of the app until the first survey, this one included. */
  startCount: number;
}

/** Whether the survey about the app is due: some starts after the first one, later some days after the last. */
export function isAppSurveyDue({ completedAt, shownAt, startCount }: AppSurveyHistory, now: Date): boolean {
  // A text that is no date gives no number of days, which is never enough.
  if (completedAt) return differenceInDays(now, completedAt) >= DAYS_AFTER_SENT;
  if (shownAt) return differenceInDays(now, shownAt) >= DAYS_AFTER_SHOWN;
  return startCount >= FIRST_SURVEY_START;
}
