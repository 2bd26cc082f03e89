/*
 * Checks which type is proposed after the age or mileage changes, and what is filled in when a
 * type is due for the car.
 */
import { getDueType, proposeType } from './proposeType';

/**
 * `book(10)` has types at 12, 24 and 36 months and at 10, 20 and 30 thousand km.
 */
const book = (thousands: number) =>
  [1, 2, 3].map((column) => ({
    ServiceBookColumnId: column,
    ServiceBookId: 9,
    Descr: '',
    Monthes: 12 * column,
    Mileage: thousands * column,
  }));

test.each<['Monthes' | 'Mileage', number | null, number | null, number | null, number]>([
  ['Monthes', 2, null, null, 2],
  ['Monthes', 0, null, null, 1],
  ['Monthes', 5, null, null, 3],
  ['Mileage', null, 12_000, null, 2],
  ['Mileage', null, 3000, null, 1],
  ['Mileage', null, 20_000, null, 2],
  ['Mileage', null, 90_000, null, 3],
  ['Monthes', 2, null, 1, 2],
  ['Monthes', 1, 30_000, 3, 3],
  ['Monthes', 2, 25_000, 1, 3],
  ['Monthes', 1, 25_000, 1, 3],
  ['Monthes', 2, 5000, 3, 2],
  ['Mileage', 3, 5000, 3, 3],
  ['Mileage', 2, 5000, 3, 2],
  ['Mileage', 3, 10_000, 1, 3],
])(
  'after a change of %s: for %s years, %s km and type %s, proposes type %s',
  (changed, usageYears, mileage, toTypeId, expected) => {
    // Undefined means that the current type stays, so the expected value is then `toTypeId`
    // itself.
    expect(
      proposeType(book(10), changed, { usageYears, mileage, toTypeId })?.ServiceBookColumnId ?? toTypeId,
    ).toBe(expected);
  },
);

test('proposes the first type if no type has the mileage', () => {
  // The types are at 15, 30 and 45 thousand km. 20,000 km gives 20, which none of them has.
  expect(
    proposeType(book(15), 'Mileage', { usageYears: null, mileage: 20_000, toTypeId: null })
      ?.ServiceBookColumnId,
  ).toBe(1);
});

test.each([
  [{ CurrentCarAge: 18, CurrentCarMileage: 27 }, 2, 27_000],
  [{ CurrentCarAge: 5 }, null, 30_000],
])('fills in the age and mileage of a car with %j: %s years, %s km', (car, usageYears, mileage) => {
  // 18 months are 1.5 years, rounded to 2. 5 months round to 0, which becomes null, and the
  // missing mileage is taken from the type: 30 thousand km.
  const types = book(10).map((type, index) => (index === 2 ? { ...type, ...car, IsSelected: true } : type));
  expect(getDueType(types)).toEqual({ toTypeId: 3, serviceBookId: 9, usageYears, mileage });
});
