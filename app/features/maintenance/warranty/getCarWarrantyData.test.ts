/*
 * Checks the warranty calculation against a fixed clock, with small builders for the car, the
 * regulation set and the service book entries. The first table covers the length of the terms, the
 * second the maintenance condition, and the third the end of the base warranty and missing data.
 * Dates are built and shown in local time, so the results do not depend on the time zone of the
 * machine.
 */
import { format } from 'date-fns/format';

import type { ClientCar } from '@/features/cars/ClientCar';

import { getCarWarrantyData } from './getCarWarrantyData';

/**
 * Months count from zero, so this is midnight on 1 August 2026.
 */
const NOW = new Date(2026, 7, 1);

/**
 * Holds just the fields that the calculation needs, hence the cast.
 */
const carOf = (lsCarTypeId: number | undefined, familyId: number, warrantyBeginDate: string) =>
  ({ vin: 'VIN', familyId, warrantyBeginDate, mainInfo: { id: 'id', lsCarTypeId } }) as never as ClientCar;
const setOf = (guarantee: number, extendedGuarantee = 4) => ({
  id: 'set',
  name: '',
  guarantee,
  extendedGuarantee,
  regulations: [0, 1, 2, 3, 4].map((maintenanceNumber) => ({
    id: '',
    maintenanceNumber,
    pastMonths: 12,
    pastMileage: 0,
  })),
});
const done = (columnNumber: number, changes = {}) => ({
  columnNumber,
  dateClose: '2024-01-01',
  isPassed: true,
  isNext: false,
  isMissed: false,
  ...changes,
});
/**
 * Null passes through unformatted, so a missing extended warranty is compared as null. The hour
 * proves that the end falls on local midnight.
 */
const showDay = (moment?: string | null) => moment && format(moment, 'dd.MM.yyyy H');

it.each([
  [301, 8, '30.06.2026', setOf(3), '30.06.2031 0', '30.06.2035 0', 150_000, false],
  [301, 8, '01.07.2026', setOf(4), '01.07.2029 0', '01.07.2031 0', 100_000, true],
  [301, 5, '01.02.2020', setOf(4), '01.02.2024 0', '01.02.2028 0', 100_000, false],
  [301, 1, '30.04.2023', setOf(3), '30.04.2028 0', '30.04.2032 0', 150_000, false],
  [302, 8, '01.05.2023', setOf(3), '01.05.2026 0', '01.05.2030 0', 100_000, false],
  [302, 5, '30.04.2023', setOf(3, 0), '30.04.2028 0', null, 150_000, false],
  [340, 5, '29.02.2024', setOf(3), '28.02.2027 0', '28.02.2031 0', 100_000, false],
])('brand %d, family %d, from %s', (brand, family, start, set, ...expected) => {
  // The empty list stands for a loaded service book. With undefined, the rows whose base warranty
  // has expired would give null instead of dates.
  const data = getCarWarrantyData(carOf(brand, family, start), set, [], NOW);
  expect([
    showDay(data?.baseGuaranteeEnd),
    showDay(data?.extendedGuaranteeEnd),
    data?.millage,
    data?.hasReducedAdditionalSupport,
  ]).toEqual(expected);
});

// With `guarantee` 3, maintenances 0 to 3 count. In the second row number 4 is done, but it cannot
// replace the missing number 3.
it.each([
  ['the first four maintenances done', [0, 1, 2, 3].map((column) => done(column)), false],
  ['the fourth maintenance missing', [0, 1, 2, 4].map((column) => done(column)), true],
  ['one maintenance done too late', [done(0), done(1, { isMissed: true }), done(2), done(3)], true],
  ['one maintenance not closed', [done(0), done(1, { dateClose: '' }), done(2), done(3)], true],
])('with %s, the condition of the extended warranty is not met: %#', (_, entries, isNotMet) => {
  expect(
    getCarWarrantyData(carOf(301, 5, '01.01.2022'), setOf(3), entries, NOW)
      ?.isExtendedGuaranteeConditionNotMet,
  ).toBe(isNotMet);
});

// Three years from 01.08.2023 end exactly at `NOW`, which already counts as expired. An expected
// undefined means that the whole result is null.
it.each([
  ['the last day, while the service book is loading', carOf(301, 5, '02.08.2023'), setOf(3), undefined, true],
  ['the exact time of the end', carOf(301, 5, '01.08.2023'), setOf(3), [], false],
  [
    'an expired warranty, while the service book is loading',
    carOf(301, 5, '01.08.2023'),
    setOf(3),
    undefined,
    undefined,
  ],
  ['an invalid date', carOf(301, 5, '31.02.2025'), setOf(3), [], undefined],
  ['no brand', carOf(undefined, 5, '01.01.2025'), setOf(3), [], undefined],
  ['a set without a warranty', carOf(301, 8, '01.01.2025'), setOf(0), [], undefined],
])('isBaseActive for %s', (_, car, set, entries, isActive) => {
  expect(getCarWarrantyData(car, set, entries, NOW)?.isBaseActive).toBe(isActive);
});
