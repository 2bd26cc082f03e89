import { parseISO } from 'date-fns/parseISO';

import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import { common } from '@/services/texts/ru/common';
import { historyTO } from '@/services/texts/ru/historyTO';

import { getCarAgeText, getMaintenanceRegulationTimeCondition } from './ageTexts';
import { type TimelineRow, findNextMaintenance, getDueMileage, planTimeline } from './planTimeline';
import type { ServiceLife } from './walkRegulations';

const regulationsOf = (...months: number[]) =>
  months.map((pastMonths, maintenanceNumber) => ({
    id: `${maintenanceNumber}`,
    maintenanceNumber,
    pastMonths,
    pastMileage: 0,
  }));
const yearly = regulationsOf(3, 12, 24, 36, 48);
const open = (columnNumber: number) => ({ columnNumber, isPassed: false, isNext: true, isMissed: false });
const done = (columnNumber: number, day: string, mileage = 0) => ({
  ...open(columnNumber),
  isPassed: true,
  isNext: false,
  dateClose: `${day}T00:00`,
  monthCondition: yearly[columnNumber]?.pastMonths,
  mileage,
});
const lifeOf = (purchase: string | undefined, entries: MaintenanceInfoResponse[], regulations = yearly) => ({
  regulations,
  entries,
  dateOfPurchase: purchase ? parseISO(purchase) : undefined,
});

/** Formats a row as its number and letters: done, missed, next, upcoming. */
const showRow = ({ item, maintenance, isMissed, isNext, isUpcoming }: TimelineRow) =>
  [item.maintenanceNumber, maintenance && 'd', isMissed && 'm', isNext && 'n', isUpcoming && 'u']
    .filter((part) => part === 0 || part)
    .join('');

it.each<[string, ServiceLife, string, string, number]>([
  ['nothing is known', lifeOf(undefined, []), '2025-02-20', '0 1 2 3 4', 0],
  [
    'no entries, 28 days before the first year ends',
    lifeOf('2024-03-20', []),
    '2025-02-20',
    '0 1nu 2 3 4',
    1,
  ],
  ['no entries, on the due day', lifeOf('2024-03-20', []), '2025-03-20T18:00', '0 1nu 2 3 4', 1],
  ['no entries, a day late', lifeOf('2024-03-20', []), '2025-03-21', '0 1 2 3 4', 0],
  ['30 days are left', lifeOf('2024-05-20', [open(1)]), '2025-04-20', '0 1nu 2 3 4', 1],
  ['31 days are left', lifeOf('2024-04-20', [open(1)]), '2025-03-20', '0 1n 2 3 4', 1],
  [
    'from number 2 on, the last visit counts',
    lifeOf('2023-01-10', [done(1, '2024-03-10')]),
    '2025-02-20',
    '0m 1d 2nu 3 4',
    2,
  ],
  [
    'a maintenance was skipped',
    lifeOf('2022-01-10', [done(0, '2022-04-01'), done(1, '2023-01-10'), done(3, '2025-01-10')]),
    '2025-02-20',
    '0d 1d 2m 3d 4n',
    4,
  ],
  ['the deadline is now', lifeOf('2020-01-10', [open(4)]), '2024-01-10', '0 1 2 3 4', 0],
  ['all is done', lifeOf('2020-01-10', [done(4, '2024-01-10')]), '2025-02-20', '0 1 2 3m 4d', 4],
  [
    'a regulation has no months',
    lifeOf('2025-01-10', [open(0)], regulationsOf(0, 12)),
    '2025-02-20',
    '1n',
    1,
  ],
])('%s', (_, life, now, rows, target) => {
  const timeline = planTimeline(life, parseISO(now));
  expect([timeline.rows.map(showRow).join(' '), timeline.target]).toEqual([rows, target]);
});

it('if two are due soon, the timeline shows the first and the car details the last', () => {
  const life = lifeOf('2024-03-20', [], regulationsOf(11, 12));
  const now = parseISO('2025-02-20');
  expect([planTimeline(life, now).next?.id, findNextMaintenance(life, now).next?.id]).toEqual(['0', '1']);
});

it('computes the marker position, the next mileage and the deadlines from the last visit', () => {
  const life = lifeOf('2022-08-10', [done(1, '2023-08-10', 14_500), done(2, '2024-09-01', 26_000)]);
  const { next, lastMileage, rest, rows } = planTimeline(life, parseISO('2025-02-20'));
  expect([rest, getDueMileage(next!, lastMileage)]).toEqual([0.5, 36_000]);
  expect(rows.map(({ deadline }) => deadline)).toEqual([
    undefined,
    undefined,
    undefined,
    parseISO('2025-09-01'),
    undefined,
  ]);
});

it.each([
  [11, '11 месяцев', 'исполнилось 11 месяцев'],
  [14, '1 год', 'исполнился 1 год'],
  [15, '1.5 года', 'исполнился 1 год'],
  [21, '2 года', 'исполнился 1 год'],
  [60, '5 лет', 'исполнилось 5 лет'],
])('formats %d months as %s', (months, ...expected) => {
  const texts = { common, historyTO };
  expect([getCarAgeText(texts, months), getMaintenanceRegulationTimeCondition(texts, months, true)]).toEqual(
    expected,
  );
});
