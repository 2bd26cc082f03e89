import { type Activation, type ActivationFacts, getCardActivation } from './getCardActivation';

const now = new Date('2027-03-31T12:00:00Z');
const daysAgo = (days: number) => new Date(now.getTime() - days * 86_400_000).toISOString();
const visit = (days: number, columnNumber = 3, isPassed = true) => ({
  dateClose: daysAgo(days),
  columnNumber,
  isPassed,
});
const task = (days: number) => ({ startDate: daysAgo(days) });
const rsa = { typeCard: 'rsa' as const };
const sara = { typeCard: 'sara' as const, maintenanceNumber: 2 };
const newCar = { warrantyBeginDate: '21.03.2027' };
const zirir = { brand: 302, isZirirOpen: true, car: { warrantyBeginDate: '01.06.2026' }, card: rsa };

test.each<[string, ActivationFacts, Activation]>([
  ['an overdue renewal, even without a card', { task: task(1), visits: [visit(1)] }, 'renewalFailed'],
  ['a scheduled renewal and a card', { task: task(-1), card: rsa, visits: [visit(1)] }, 'renewalScheduled'],
  ['a scheduled renewal without a card', { task: task(-1), car: newCar }, 'newCar'],
  ['a Lunaro from 2026', zirir, 'earned'],
  ['a Tavrin from 2026, opened by a link', { ...zirir, brand: '340' }, 'earned'],
  ['an Arvel from 2026', { ...zirir, brand: 301 }, 'unavailable'],
  ['a Lunaro of 2026 while the programme is closed', { ...zirir, isZirirOpen: undefined }, 'unavailable'],
  ['a maintenance 29 days ago', { card: rsa, visits: [visit(29)] }, 'earned'],
  ['a maintenance 30 days ago', { card: rsa, visits: [visit(30)] }, 'unavailable'],
  ['the maintenance for which the card was issued', { card: sara, visits: [visit(1, 2)] }, 'unavailable'],
  [
    'a later maintenance, followed by one that is not closed',
    { card: sara, visits: [visit(1, 3), visit(0, 4, false)] },
    'earned',
  ],
  [
    'a recent maintenance that is listed before an old one',
    { visits: [visit(1), visit(400, 2)] },
    'unavailable',
  ],
  ['a new car after a maintenance', { car: newCar, visits: [visit(1)] }, 'earned'],
  ['a new car', { car: newCar }, 'newCar'],
  ['a new car with its card', { car: newCar, card: rsa }, 'unavailable'],
  ['no data', {}, 'unavailable'],
])('%s', (_, facts, expected) => {
  expect(getCardActivation(facts, now)).toBe(expected);
});
