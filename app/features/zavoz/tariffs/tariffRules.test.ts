/*
 * Checks how `groupTariffs` sorts tariffs into durations and when it marks one as already
 * activated. The second test passes a fixed time, so its result does not depend on the day it
 * runs.
 */
import type { TariffResponse } from '@/api/telematics/tariffRecords';

import { groupTariffs } from './tariffRules';

const now = new Date('2026-03-01T12:00:00Z');
/**
 * Without a second argument, makes a tariff with no duration, which the grouping has to leave out.
 */
const tariff = (code: string, duration?: TariffResponse['duration']): TariffResponse => ({
  code,
  duration,
  service: 'MONITORING',
  price: 1,
});

it('groups by duration in the given order, adds known names, and leaves out tariffs without a duration', () => {
  const groups = groupTariffs({
    available: [tariff('b', 'MONTH'), tariff('none'), tariff('y', 'YEAR'), tariff('a', 'MONTH')],
    details: [{ id: 'a', name: 'First', details: { duration: 'MONTH', description: '' } }],
  });
  expect(groups).toMatchObject({
    MONTH: [
      { code: 'b', name: '' },
      { code: 'a', name: 'First' },
    ],
    YEAR: [{ code: 'y' }],
  });
  // `toMatchObject` ignores additional keys, so the count is what would reveal a group for the
  // tariff without a duration.
  expect(Object.keys(groups)).toHaveLength(2);
});

// The first two rows test the limit: a tariff that ends exactly at `now` is still active, one that
// ended a second earlier is not. A missing or unreadable date counts as ended.
it.each([
  ['ACTIVE', '2026-03-01T12:00:00Z', true],
  ['ACTIVE', '2026-03-01T11:59:59Z', false],
  ['ACTIVE', null, false],
  ['ACTIVE', 'soon', false],
  ['BOOKED', '2027-01-01T00:00:00Z', false],
])('tariff with status %s until %s: isAlreadyActivated is %s', (status, to, isActivated) => {
  // The second tariff has the same duration but is not held, which shows that the mark goes by
  // code and not by group.
  const held = tariff('held', 'MONTH');
  const sources = { available: [held, tariff('other', 'MONTH')], current: [{ status, to, tariff: held }] };
  expect(groupTariffs(sources, now).MONTH?.map((item) => item.isAlreadyActivated)).toEqual([
    isActivated,
    false,
  ]);
});
