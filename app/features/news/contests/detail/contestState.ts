/*
 * Derives what a user can do with a contest from its status, end date, winners and applications,
 * at a time given by the caller.
 */
import type { ContestResponse } from '@/api/users/contestRecords';
import { ContestStatusEnum } from '@/api/users/enumerations';
import { readDate } from '@/services/utils/dates';

type Contest = Pick<ContestResponse, 'status' | 'dateEnd' | 'winners' | 'applications'>;

/**
 * Without a readable end date, `now` is compared with itself, which gives false: the contest does
 * not end by date.
 */
const hasEnded = ({ dateEnd }: Contest, now: Date) => now > (readDate(dateEnd) ?? now);

export const isTakingApplications = (contest: Contest, now: Date): boolean =>
  contest.status === ContestStatusEnum.Opened && !hasEnded(contest, now);

/** What the user can do, or why nothing can be done. */
export type ContestAction = 'call' | 'book' | 'applicationSend' | 'contestFinished' | 'receiptFinished';

/**
 * The first match wins: a winner can call even after closing, and an application hides the form.
 */
export function getContestAction(contest: Contest, userId: string | undefined, now: Date): ContestAction {
  const { status, winners, applications } = contest;
  if (userId && winners?.some((winner) => winner.userId === userId)) return 'call';
  if (status === ContestStatusEnum.Opened && applications?.length) return 'applicationSend';
  if (isTakingApplications(contest, now)) return 'book';
  // Closed ahead of its end date, a contest gives `receiptFinished` until it has winners.
  return hasEnded(contest, now) || winners?.length ? 'contestFinished' : 'receiptFinished';
}
