/*
 * Tests the helpers that place, price, search and describe dealers, mostly as tables of inputs and
 * expected results. `dealer` fills in the ids, so a case names just the fields it needs.
 */
import { enUS } from 'date-fns/locale/en-US';
import { ru } from 'date-fns/locale/ru';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { formattedPrice } from '@/services/utils/numberFormats';

import { addCosts } from './addCosts';
import { isOnMap, toMapPoint } from './DealerMapPoint';
import { chooseDealerBrand, searchDealers } from './externalDealers';
import { describeWeek, getDealerWorkingStatus } from './workingHours';

const point = { lat: 55, lon: 37 };
const dealer = (fields: Partial<ExternalDealerResponse>): ExternalDealerResponse => ({
  id: '1',
  code: '1',
  ...fields,
});

// A missing or unreadable coordinate becomes 0, and 0 on either axis takes the dealer off the map.
it.each([
  [55.7, 37.6, true],
  ['55.7', '37.6', true],
  [55.7, undefined, false],
  ['north', 37.6, false],
  [0, 37.6, false],
])('latitude %p, longitude %p: isOnMap is %p', (lat, lon, isPlaced) => {
  expect(isOnMap(toMapPoint(lat, lon))).toBe(isPlaced);
});

// The bracket, the plus and the dot must be taken literally, not as a pattern. "северМОСК" runs
// from the name into the address. "null" must find nothing, although dealer 2 has a null address
// and dealer 3 has neither field.
it.each([
  ['', ['1', '2', '3']],
  ['ОЛЬХОВАЯ', ['1']],
  ['северМОСК', ['1']],
  ['(', ['2']],
  ['a+l', ['2']],
  ['.*', []],
  ['null', []],
])('search for "%s" finds the dealers %j', (text, ids) => {
  const dealers = [
    dealer({ id: '1', name: 'Арвел Север', address: 'Москва, Ольховая улица' }),
    dealer({ id: '2', name: 'A+L (West)', address: null }),
    dealer({ id: '3' }),
  ].map((data) => ({ point, data }));
  expect(searchDealers(dealers, text).map(({ data }) => data.id)).toEqual(ids);
});

// In the second row the user's brand is not sold, so the first known brand wins. In the last row
// neither code has a name.
it.each([
  [['302', '301'], 301, 'ARVEL'],
  [['201', '302', '340'], 301, 'LUNARO'],
  [['302', '301'], undefined, 'LUNARO'],
  [['201', '999'], 201, undefined],
])('for a dealer with the brands %j and a user with %p, chooses %s', (codes, userBrand, brand) => {
  expect(chooseDealerBrand(dealer({ brands: codes.map((name) => ({ name })) }), userBrand)).toBe(brand);
});

it('keeps the dealers that offer the maintenance, even without a price', () => {
  // Dealer 2 has no entry in the costs and drops out. The price for 9 belongs to no dealer and is
  // ignored.
  const points = [1, 2, 3].map((DealerPointId) => ({ point, data: { DealerPointId } }));
  expect(addCosts(points, { 1: 0, 3: 1500, 9: 1 }).map(({ data }) => data)).toEqual([
    { DealerPointId: 1, cost: 'Price not given' },
    { DealerPointId: 3, cost: formattedPrice(1500) },
  ]);
  expect(addCosts(points, undefined)).toEqual([]);
});

describe('working hours', () => {
  const hours = { begin: '09:00', end: '21:00' };
  // The position is the weekday, Monday first. Wednesday has no end and so no status, while "0" on
  // Thursday marks a working day.
  const workTime = [hours, { ...hours, is_day_off: '1' }, { begin: '09:00' }, { ...hours, is_day_off: '0' }];
  const open = { text: 'Open from 09:00 to 21:00', isOpen: true };

  it.each([
    ['Monday', 1, open],
    ['a day off with hours', 2, { text: 'Day off', isOpen: false }],
    ['a day without an end', 3, null],
    ['Sunday, which is not listed', 7, null],
  ])('on %s', (_, day, status) => {
    // 1 January 2024 was a Monday. 3:00 at night, because the time of day must not matter.
    expect(getDealerWorkingStatus({ workTime }, localizedStrings, new Date(2024, 0, day, 3))).toEqual(status);
  });

  it.each([
    [enUS, ['Mon', 'Tue', 'Thu']],
    [ru, ['Пн', 'Вт', 'Чт']],
  ])('formats each day with its name (%#)', (locale, [first, second, third]) => {
    // Wednesday is skipped, yet the third line is Thursday: names follow the index in `workTime`,
    // not the position in the result.
    expect(describeWeek(workTime, localizedStrings, locale)).toEqual([
      `${first} - ${open.text}`,
      `${second} - Day off`,
      `${third} - ${open.text}`,
    ]);
  });
});
