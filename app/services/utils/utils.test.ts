/*
 * Runs small helpers against tables of input and expected output: formats, paging, dealer data,
 * image addresses, conditions, records and timeouts. Jest lifts the `jest.mock` calls above the
 * imports, so the helpers already load with the fake build settings and pixel ratio. Where a table
 * holds calls instead of inputs, as for the number formats, they run while the file loads, before
 * the first test. Several rows break the declared types on purpose, to imitate malformed data of
 * the backend, hence the casts.
 */
import type { PageMeta } from '@/api/client/responses';
import { withTimeout } from '@/platform/withTimeout';
import { BrandCodesEnum } from '@/services/constants/brands';

import { getBrandCodeFromConfig, getLSBrandEnv } from './brands';
import { getHexOpacity } from './colors';
import { type DealerRecord, getDealerPhones, getDealerWorkingStatusLegacy } from './dealers';
import { getImageUri, type MediaRecord } from './images';
import { lookUp } from './lookUp';
import { formatNumber, formatPlainNumber, formattedPrice } from './numberFormats';
import { defaultGetNextPageParam, getInfinityPageGenerator, pageItemGenerator } from './paging';
import { prettifyPhone } from './phones';
import {
  computeValueIfTruthy,
  convertArrayToRecord,
  getPositiveGradesSlider,
  getValueIfTruthy,
} from './values';
import { getPdfLink } from './webPages';

// Each setting reads as its own name in angle brackets, so an expectation shows which setting was
// used.
jest.mock('@/platform/buildConfig', () => ({ readBuildSetting: (name: string) => `<${name}>` }));
jest.mock('react-native/Libraries/Utilities/PixelRatio', () => ({
  default: { get: () => 2.625, roundToNearestPixel: (size: number) => size },
}));

// Intl uses non-breaking spaces between groups of digits and before the currency.
test.each([
  [formatNumber(1234567.891), '1\u00a0234\u00a0568'],
  [formatNumber(undefined), '0'],
  [formatNumber(NaN), '0'],
  [formatPlainNumber(1234567.8912), '1\u00a0234\u00a0567,891'],
  [formattedPrice(1500), '1\u00a0500\u00a0₽'],
  [formattedPrice(99.9), '99,9\u00a0₽'],
  [formattedPrice(1234567.891), '1\u00a0234\u00a0567,89\u00a0₽'],
  [getHexOpacity('#ffffff', 5), '#ffffff0d'],
  [getHexOpacity('#ffffff', 100), '#ffffffff'],
])('formats %s', (text, expected) => {
  // In the opacity rows, 5 percent of 255 is 12.75, which rounds to 13, or `0d` in hexadecimal.
  expect(text).toBe(expected);
});

// The pattern must match the whole text. In "79991234567" the optional first digit takes the 7 and
// ten digits remain; eight digits or a text with spaces do not match and come back as they were.
test.each([
  ['9991234567', '+7 (999) 123-45-67'],
  ['89991234567', '+7 (999) 123-45-67'],
  ['79991234567', '+7 (999) 123-45-67'],
  ['12345678', '12345678'],
  ['999 123 45 67', '999 123 45 67'],
])('phone %s', (digits, expected) => {
  expect(prettifyPhone(digits)).toBe(expected);
});

// From skip 0 and take 20 the next skip is 20, which is below 45, so there is a next page; 40 + 20
// = 60 is past the end. A given `isLast` overrides the count. The text '20' is converted first,
// giving 40 and not "2020". A missing skip or an object as take gives NaN, and take 0 gives no
// progress, so loading stops.
test.each([
  [{ skip: 0, take: 20, count: 45 }, 20],
  [{ skip: 40, take: 20, count: 45 }, undefined],
  [{ skip: 20, take: 20, count: 40 }, undefined],
  [{ skip: 0, take: 20, count: 100, isLast: true }, undefined],
  [{ skip: 0, take: 20, count: 0, isLast: false }, 20],
  [{ skip: '20', take: 20, count: 45 }, 40],
  [{ take: 20, count: 45 }, undefined],
  [{ skip: 0, take: {}, count: 45 }, undefined],
  [{ skip: 20, take: 0, count: 45 }, undefined],
  [undefined, undefined],
])('page after %j', (meta, next) => {
  expect(defaultGetNextPageParam({ meta: meta as PageMeta | undefined })).toBe(next);
});

test('returns the items of all pages', () => {
  // The middle page has no data. It yields nothing and uses up no index, so "c" gets 2.
  const pages = [{ data: ['a', 'b'] }, {}, { data: ['c'] }];
  expect([...getInfinityPageGenerator({ pages })]).toEqual(['a', 'b', 'c']);
  expect([...getInfinityPageGenerator(undefined)]).toEqual([]);
  const numbered = pageItemGenerator(
    { pages },
    (page) => page.data,
    (item, index) => `${index}${item}`,
  );
  // The generator is lazy: the mapper first runs here, when the spread reads the items.
  expect([...numbered]).toEqual(['0a', '1b', '2c']);
});

// A record without numbers gives null, not an empty list. In the last row, the e-mail address and
// the empty entry are left out, and two spellings of one number give a single result.
test.each<[DealerRecord, string[] | null]>([
  [{}, null],
  [{ DirectNumber: '8 (999) 123-45-67', DealerContactList: [] }, ['+7 (999) 123-45-67']],
  [
    {
      DealerContactList: [
        { GroupId: 2, Info: '8 999 123-45-67' },
        { GroupId: 3, Info: 'a@b.ru' },
        { GroupId: 2, Info: '' },
        { GroupId: 2, Info: '+7(999)1234567' },
      ],
    },
    ['+7 (999) 123-45-67'],
  ],
])('phones of the dealer %j', (data, phones) => {
  expect(getDealerPhones({ data })).toEqual(phones);
});

// In the second row the first range wins over the Sunday one. A start without an end counts as not
// specified. Undefined and null notes differ: the former still gives a text, the latter gives
// none.
test.each([
  ['Пн-Пт 9:00-21:00', 'Открыто с 9:00 до 21:00'],
  ['с 9 до 20.30, вс 10-18', 'Открыто с 9 до 20.30'],
  ['с 9:00', 'Не указано'],
  [undefined, 'Не указано'],
  [null, undefined],
])('opening hours %s', (WorktimeNotes, text) => {
  expect(getDealerWorkingStatusLegacy({ WorktimeNotes })?.text).toBe(text);
});

const sizes = { fullUrlOriginal: 'full', fullUrlPresets: { x1: '1', x2: '2', x3: '3' } };
// Values that are not texts are passed over: with the number 5 as `x3`, the result falls back to
// `fullUrlOriginal`. The last two rows use the same file, so only the requested kinds decide
// between "film" and the image preset.
test.each([
  ['https://a', undefined, 'https://a'],
  ['', undefined, undefined],
  [5, undefined, undefined],
  [{ fullUrlPresets: { x3: 5 }, fullUrlOriginal: 'full' }, undefined, 'full'],
  [{ image: { fullUrlOriginal: {} } }, undefined, undefined],
  [{ video: { fullUrlOriginal: 5 } }, ['video'], undefined],
  [sizes, undefined, '3'],
  [{ image: sizes }, undefined, '3'],
  [{ image: { fullUrlOriginal: 'full' } }, undefined, 'full'],
  [{ ...sizes, video: { fullUrlOriginal: 'film' } }, ['video'], 'film'],
  [{ ...sizes, video: { fullUrlOriginal: 'film' } }, ['image'], '3'],
])('address of %j for %j', (file, kinds, address) => {
  expect(getImageUri(file as MediaRecord, kinds)).toBe(address);
});

test('brands of the dealer system', () => {
  expect(getBrandCodeFromConfig('LUNARO')).toBe(BrandCodesEnum.Lunaro);
  expect(getBrandCodeFromConfig('TAVRIN')).toBe(BrandCodesEnum.Arvel);
  // `TAVRIN` shares the brand code of Arvel but has a guest slug of its own. A missing name and
  // the inherited key "constructor" both end at the Arvel slug.
  expect(getLSBrandEnv('TAVRIN')).toBe('<REACT_LS_TAVRIN_GUEST_SLUG>');
  expect([getLSBrandEnv(), getLSBrandEnv('constructor')]).toEqual(
    Array(2).fill('<REACT_LS_ARVEL_GUEST_SLUG>'),
  );
});

test('ignores inherited keys of a table', () => {
  expect(lookUp({ a: 1 }, 'a')).toBe(1);
  expect(lookUp({ a: 1 }, 'constructor')).toBeUndefined();
});

test('uses a condition even if it is undefined', () => {
  const factory = jest.fn(() => 1);
  // Zero is dropped when it is its own condition, but kept when a separate condition is true. An
  // explicit undefined still counts as a condition, so 1 is dropped.
  expect([getValueIfTruthy(0), getValueIfTruthy(0, true), getValueIfTruthy(1, undefined)]).toEqual([
    undefined,
    0,
    undefined,
  ]);
  expect([computeValueIfTruthy(factory), computeValueIfTruthy(factory, undefined)]).toEqual([1, undefined]);
  // The second call had a falsy condition, so it must not have run the factory.
  expect(factory).toHaveBeenCalledTimes(1);
});

test('grades', () => {
  // An empty list is not positive. The average of 10 and 10 reaches the default threshold, while
  // 9.5 does not.
  expect([[], [10, 10], [10, 9]].map((grades) => getPositiveGradesSlider(grades))).toEqual([
    false,
    true,
    false,
  ]);
});

test('passes the complete URL of a document to the viewer', () => {
  // The `&` of the document's own query becomes `%26`; otherwise `y=2` would be read as a
  // parameter of the viewer.
  expect(getPdfLink('https://a/b.pdf?x=1&y=2')).toBe(
    '<REACT_DOCUMENT_VIEWER_URL>/gview?embedded=true&url=https://a/b.pdf?x=1%26y=2',
  );
});

test('rejects with the label after a timeout', async () => {
  // Must come before `withTimeout`, which would otherwise start a real timer that the next step
  // cannot advance.
  jest.useFakeTimers();
  const waiting = withTimeout(new Promise(() => undefined), 5000, 'Device id');
  jest.advanceTimersByTime(5000);
  await expect(waiting).rejects.toThrow('Device id: timed out');
  await expect(withTimeout(Promise.resolve(1), 5000, '')).resolves.toBe(1);
  // No timer is left after the early result, so a settled promise does not keep its timeout
  // pending.
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

test.each([
  [
    [{ vin: 'A' }, null, {}, { vin: null }, { vin: '' }, { vin: {} }, { vin: 7 }],
    ['7', 'A'],
  ],
  [undefined, []],
])('converts %j to a record, without entries that have no key', (array, keys) => {
  const record = convertArrayToRecord({
    array: array as { vin: string }[] | undefined,
    // Destructuring null would throw here. It does not happen, because empty items are filtered
    // out before the selector is called.
    keySelector: ({ vin }) => vin,
  });
  // JavaScript lists integer-like keys first, so '7' precedes 'A' although its item came last.
  expect(Object.keys(record)).toEqual(keys);
});
