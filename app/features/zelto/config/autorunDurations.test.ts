import { fitAutorunDuration, getAutorunDurations } from './autorunDurations';

it.each([
  { maxMinutes: undefined, stored: 25, last: 40, shown: 25 },
  { maxMinutes: 42, stored: 40, last: 40, shown: 40 },
  { maxMinutes: 10, stored: 15, last: 10, shown: 10 },
  { maxMinutes: 30, stored: 12, last: 30, shown: 10 },
  { maxMinutes: 30, stored: 2, last: 30, shown: 5 },
  { maxMinutes: 3, stored: 10, last: 5, shown: 5 },
])(
  'offers up to $last for a limit of $longest, and shows a stored $stored as $shown',
  ({ maxMinutes, stored, last, shown }) => {
    const durations = getAutorunDurations(maxMinutes);
    expect([durations[0], durations.at(-1), fitAutorunDuration(stored, durations)]).toEqual([5, last, shown]);
  },
);
