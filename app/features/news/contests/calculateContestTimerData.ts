import { differenceInDays } from 'date-fns/differenceInDays';

import type { ContestResponse } from '@/api/users/contestRecords';
import { ContestStatusEnum } from '@/api/users/enumerations';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { readDate } from '@/services/utils/dates';
import { pluralize } from '@/ui/text/pluralize';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

export type TimedContest = Pick<ContestResponse, 'status' | 'winners' | 'dateStart' | 'dateEnd'>;

export interface ContestTimerData {
  /** Empty if there is no countdown. */
  remainingTitle: string;
  /** The date of the countdown: the start, or the end if the contest has started. */
  referenceDate?: string;
  /** 0 if the text does not need updates. */
  refreshIntervalInMilliseconds: number;
  tagText: string;
}

const withoutCountdown = (tagText: string): ContestTimerData => ({
  remainingTitle: '',
  refreshIntervalInMilliseconds: 0,
  tagText,
});

/** With less time left, it uses smaller units and shorter intervals. */
function describeTimeLeft(moment: Date, now: Date): [text: string, refreshInterval: number] {
  const { daysForms, hourShort, minutesForms, secForms } = localizedStrings.common;
  const count = (unit: number) => Math.trunc((moment.getTime() - now.getTime()) / unit);
  const [hours, minutes, seconds] = [count(HOUR), count(MINUTE), count(SECOND)];

  // The day on which daylight saving time ends has 25 hours, so 24 hours can be 0 days.
  if (hours >= 24) return [pluralize(Math.max(differenceInDays(moment, now), 1), daysForms, true), 0];
  if (hours >= 3) return [`${hours} ${hourShort}`, 0];
  if (seconds > 120) return [pluralize(minutes, minutesForms, true), minutes > 30 ? 15 * MINUTE : MINUTE];
  return [pluralize(seconds, secForms, true), SECOND];
}

/** The status is calculated with the current time, the remaining time with `now`. */
export function calculateContestTimerData(contest: TimedContest, now: Date): ContestTimerData {
  const { contestFinished, winnersBeingSelected, date } = localizedStrings.contests;
  if (contest.status === ContestStatusEnum.Closed || contest.winners?.length)
    return withoutCountdown(contestFinished);

  const isAhead = (isoDate: string) => Date.now() < (readDate(isoDate)?.getTime() ?? 0);
  const isUpcoming = isAhead(contest.dateStart);
  if (!isUpcoming && !isAhead(contest.dateEnd)) return withoutCountdown(winnersBeingSelected);

  const referenceDate = isUpcoming ? contest.dateStart : contest.dateEnd;
  const [tagText, refreshIntervalInMilliseconds] = describeTimeLeft(readDate(referenceDate) ?? now, now);
  const remainingTitle = isUpcoming ? `${date.left} ${date.before.toLowerCase()}` : date.left;
  return { remainingTitle, referenceDate, refreshIntervalInMilliseconds, tagText };
}
