import { getIsLunaroTeraAvailable, getIsSARAAvailable, isRSAAvailable } from './availability';

const now = new Date('2027-03-31T12:00:00Z');
const visit = (dateClose: string | null, columnNumber = 3) => ({ dateClose, columnNumber });
const recent = '2027-03-21T10:00:00Z';
const old = '2027-02-10T10:00:00Z';
const sara = (maintenanceNumber?: number) => ({ typeCard: 'sara' as const, maintenanceNumber });

test.each([
  ['', false],
  ['02.03.2027', true],
  ['01.03.2027', false],
  ['01.05.2027', true],
  ['32.03.2027', false],
])('the card of a car whose warranty began on "%s": %s', (date, isAvailable) => {
  expect(isRSAAvailable(date, now)).toBe(isAvailable);
});

test.each([
  ['no visit', undefined, undefined, false],
  ['an open visit', visit(null), undefined, false],
  ['an old visit', visit(old), undefined, false],
  ['no card yet', visit(recent), undefined, true],
  ["the new car's card", visit(recent), { typeCard: 'rsa' as const }, true],
  ['the card of an earlier visit', visit(recent), sara(2), true],
  ['the card of the visit before the first', visit(recent, 1), sara(0), true],
  ['the card of this visit', visit(recent, 2), sara(2), false],
  ['a card of no visit', visit(recent), sara(), false],
])('the card of a maintenance with %s', (_, lastVisit, card, isAvailable) => {
  expect(getIsSARAAvailable(lastVisit, card, now)).toBe(isAvailable);
});

test.each([
  ['01.01.2026', visit(old), undefined, true],
  ['01.01.2026', undefined, undefined, true],
  ['01.01.2026', undefined, sara(2), false],
  ['31.12.2025', visit(old), undefined, false],
  ['31.12.2025', visit('2026-06-01T10:00:00Z'), sara(2), true],
  ['31.12.2025', visit(recent), undefined, true],
])('the Tera card of a car from %s with %j and %j', (warrantyBeginDate, lastVisit, card, isAvailable) => {
  expect(getIsLunaroTeraAvailable(lastVisit, { warrantyBeginDate }, card, now)).toBe(isAvailable);
});
