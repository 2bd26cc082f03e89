import { calculatePreparation } from './calculatePreparation';
import {
  convertScheduleFormTypeToDto,
  getSetWeekDays,
  getZeltoTelematicsScheduleDescription,
  sortZAVConfigPlans,
} from './planTimes';

const EAST = -180;
const WEST = 300;
let mockOffset = EAST;
jest.mock('./timeZone', () => ({
  ...jest.requireActual('./timeZone'),
  getTimezoneOffset: () => mockOffset,
}));
beforeEach(() => {
  mockOffset = EAST;
});

const toRecord = (days: number[]) => Object.fromEntries(days.map((day) => [day, true]));
/** June 1, 2025 is a Sunday. */
const inJune = (day: number, hours: number, minutes = 0) => new Date(2025, 5, day, hours, minutes);

it.each([
  [EAST, inJune(1, 1, 30), [1, 3], 1350, [7, 2]],
  [EAST, inJune(1, 3), [1], 0, [1]],
  [WEST, inJune(1, 22), [7], 180, [1]],
  [WEST, inJune(1, 22), [0], 180, [0]],
])(
  'at offset %i keeps %s on %j as minute %i on %j, and reads it back',
  (offset, startTime, days, minute, utcDays) => {
    mockOffset = offset;
    expect(convertScheduleFormTypeToDto({ startTime, weekdays: { 5: false, ...toRecord(days) } })).toEqual({
      startTimeUTC: minute,
      weekDays: utcDays,
    });
    expect(getSetWeekDays({ startTime: minute, weekDays: utcDays })).toEqual(toRecord(days));
  },
);

it.each([
  [[7, 2], 'en', 'Mon, Wed'],
  [[2, 7], 'ru', 'Ср, Пн'],
  [[0], 'en', 'once'],
  [[7, 1, 2, 3, 4, 5, 6], 'en', 'daily'],
])('describes the UTC days %j at 01:30 in %s as "%s"', (days, locale, text) => {
  const description = getZeltoTelematicsScheduleDescription(1350, days, locale, 'once', 'daily');
  expect(description.frequencyDescription).toBe(text);
});

it.each([
  ["Monday's plan on a Sunday", EAST, inJune(1, 12), 300, [1], [inJune(2, 8)]],
  ['a plan of both days', EAST, inJune(1, 12), 1350, [6, 7], [inJune(1, 1, 30), inJune(2, 1, 30)]],
  ['a plan of another day', EAST, inJune(1, 12), 300, [3], []],
  ['a one-off plan that is past', EAST, inJune(1, 12), 300, [0], [inJune(2, 8)]],
  ['a one-off plan just after midnight', EAST, inJune(1, 0, 30), 1350, [0], [inJune(1, 1, 30)]],
  ['a one-off plan just before midnight', WEST, inJune(1, 23), 180, [0], [inJune(2, 22)]],
])('dates %s', (_, offset, now, startTime, weekDays, starts) => {
  mockOffset = offset;
  const plans = [true, false].map((isEnabled, index) => ({
    isEnabled,
    startTime: startTime + index,
    weekDays,
  }));
  const { result, todayDay, tomorrowDay } = calculatePreparation(plans, false, now);
  const entries = [todayDay, tomorrowDay].flatMap((day) => Object.values(result[day] ?? {}));
  expect(entries.map(({ localDate }) => localDate)).toEqual(starts);
});

it('sorts plans that are on first, then the newest', () => {
  const sorted = [
    { isEnabled: true, createdAt: 20 },
    { isEnabled: true },
    { isEnabled: false, createdAt: '2025-06-02' },
    { isEnabled: false, createdAt: '2025-06-01' },
  ];
  expect([...sorted].reverse().sort(sortZAVConfigPlans)).toEqual(sorted);
});
