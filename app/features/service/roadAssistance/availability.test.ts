/*
 * Checks when a car can get each of the three assistance cards. All cases use the fixed `now`, so
 * the results do not depend on the day of the run.
 */
import { getIsLunaroTeraAvailable, getIsSARAAvailable, isRSAAvailable } from './availability';

const now = new Date('2027-03-31T12:00:00Z');
const visit = (dateClose: string | null, columnNumber = 3) => ({ dateClose, columnNumber });
/**
 * 10 full days before `now`, so within the limit of 30. `old` is 49 days before it.
 */
const recent = '2027-03-21T10:00:00Z';
const old = '2027-02-10T10:00:00Z';
const sara = (maintenanceNumber?: number) => ({ typeCard: 'sara' as const, maintenanceNumber });

// 2 March is 29 full days ago and passes, 1 March is 30 and fails. A future start gives a negative
// difference and passes too.
test.each([
  ['', false],
  ['02.03.2027', true],
  ['01.03.2027', false],
  ['01.05.2027', true],
  ['32.03.2027', false],
])('card for a new car with the warranty start "%s": %s', (date, isAvailable) => {
  expect(isRSAAvailable(date, now)).toBe(isAvailable);
});

// Visits have number 3 by default, so a card of visit 2 allows a new one. Card number 0 must count
// as a number, not as a missing one.
test.each([
  ['no visit', undefined, undefined, false],
  ['an open visit', visit(null), undefined, false],
  ['an old visit', visit(old), undefined, false],
  ['no card yet', visit(recent), undefined, true],
  ['a card for a new car', visit(recent), { typeCard: 'rsa' as const }, true],
  ['the card of an earlier visit', visit(recent), sara(2), true],
  ['the card of visit 0 before visit 1', visit(recent, 1), sara(0), true],
  ['the card of this visit', visit(recent, 2), sara(2), false],
  ['a card without a visit', visit(recent), sara(), false],
])('card for a maintenance with %s', (_, lastVisit, card, isAvailable) => {
  expect(getIsSARAAvailable(lastVisit, card, now)).toBe(isAvailable);
});

// A start or a visit in 2026 lifts the 30-day limit, but an existing card still requires a later
// visit.
test.each([
  ['01.01.2026', visit(old), undefined, true],
  ['01.01.2026', undefined, undefined, true],
  ['01.01.2026', undefined, sara(2), false],
  ['31.12.2025', visit(old), undefined, false],
  ['31.12.2025', visit('2026-06-01T10:00:00Z'), sara(2), true],
  ['31.12.2025', visit(recent), undefined, true],
])('Tera card for a car from %s with %j and %j', (warrantyBeginDate, lastVisit, card, isAvailable) => {
  expect(getIsLunaroTeraAvailable(lastVisit, { warrantyBeginDate }, card, now)).toBe(isAvailable);
});
