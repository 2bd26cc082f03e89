/*
 * Checks how dealer records are grouped by brand, with each group flattened to a line such as
 * "LUNARO 2026: a,b".
 */
import { groupTopDealers } from './queries';

/**
 * With `ids` null, `dealers` is null too, as in a record without dealers.
 */
const record = (brand: string | null, ids: string[] | null, dateFrom = '2026-01-01T12:00:00Z') => ({
  brand,
  dateFrom,
  dateUntil: '2026-12-31T12:00:00Z',
  dealers: ids && ids.map((id) => ({ id, name: id, city: '' })),
});

test.each([
  ['no records', [], null],
  ['no brand', [record(null, ['a'])], []],
  ['an empty record first', [record('ARVEL', null), record('arvel', ['a'])], ['ARVEL 2026: a']],
  ['two full records', [record('Lunaro', ['a', 'b']), record('LUNARO', ['c'])], ['LUNARO 2026: a,b']],
  ['an invalid date', [record('ARVEL', ['a'], 'soon')], ['ARVEL : a']],
])('groups %s', (_, records, expected) => {
  const groups = groupTopDealers(records);
  // `groups &&` lets null through, so that "no records" differs from an empty map.
  const lines =
    groups &&
    [...groups].map(([brand, { period, dealers }]) => `${brand} ${period}: ${dealers.map(({ id }) => id)}`);
  expect(lines).toEqual(expected);
});
