/*
 * Checks which action a contest offers to the user `me` at a fixed time. Each case overrides
 * fields of a running contest, so the table shows only what differs.
 */
import type { ContestResponse } from '@/api/users/contestRecords';

import { type ContestAction, getContestAction } from './contestState';

/**
 * Lies between the end dates of `ended` and `running`, so the results do not depend on the day of
 * the test run.
 */
const now = new Date('2025-06-15T12:00:00Z');
const running = { status: 'opened', dateEnd: '2025-06-30T00:00:00Z' } as const;
const ended = { dateEnd: '2025-06-10T00:00:00Z' };
const closed = { status: 'closed' } as const;
const applied = { applications: [{}] };
/**
 * The cast allows a winner whose `userId` is undefined.
 */
const wonBy = (userId?: string) => ({ winners: [{ id: 'winner', userId: userId as string }] });

// Also fixes the priorities: an application outranks a past end date, but not the closed status.
test.each<[string, Partial<ContestResponse>, ContestAction]>([
  ['running', {}, 'book'],
  ['running, with winners already', wonBy('other'), 'book'],
  ['without an end', { dateEnd: undefined }, 'book'],
  ['applied for', applied, 'applicationSend'],
  ['applied for and ended', { ...applied, ...ended }, 'applicationSend'],
  ['ended', ended, 'contestFinished'],
  ['closed early', { ...closed, ...applied }, 'receiptFinished'],
  ['closed early with winners', { ...closed, ...wonBy('other') }, 'contestFinished'],
  ['won', { ...closed, ...ended, ...applied, ...wonBy('me') }, 'call'],
])('a contest that is %s', (_, contest, action) => {
  expect(getContestAction({ ...running, ...contest }, 'me', now)).toBe(action);
});

// Both ids are undefined here, so a bare comparison would return `call`.
test('a guest does not match a winner without an account', () => {
  expect(getContestAction({ ...running, ...closed, ...wonBy(undefined) }, undefined, now)).toBe(
    'contestFinished',
  );
});
