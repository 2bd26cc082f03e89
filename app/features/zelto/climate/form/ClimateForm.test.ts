/*
 * Checks the pure functions behind the climate form: reading it from the car's state, building the
 * temperature scale, the changes of one press, and the comparison of parameters with the state.
 * Most cases are tables whose rows give the input and the expected result. Permissions are built
 * from numeric ids, so a case shows which functions a car allows.
 */
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';

import { getClimateFormFromState } from './ClimateForm';
import { getIsClimateParamsChanged } from './climateRules';
import { getCoolingChanges, getHeatingChanges } from './onePressChanges';
import { findSetPoint, getSetPoints, getTemperatureScale } from './temperatures';

/**
 * Builds the permissions as a record keyed by id, each entry with state 1.
 */
const grant = (...ids: number[]) => Object.fromEntries(ids.map((id) => [id, { id, state: 1 }]));
const scaleOf = (vehicle: Partial<VehicleBody>) => getTemperatureScale({ vin: 'VIN', ...vehicle });

// The form cools only if each permitted fan runs, not every permitted heater does, and the
// temperature is below 24. With fans on, 23.5 therefore cools and 24 heats.
it.each<[string, ZAVVehicleState | undefined, boolean]>([
  ['no state', undefined, true],
  ['every fan on and a cool temperature', { driverVentilationLevel: 1, driverSetTemperature: 23.5 }, false],
  ['every fan on at 24 degrees', { driverVentilationLevel: 1, driverSetTemperature: 24 }, true],
  ['a fan off', { driverSetTemperature: 18 }, true],
  ['every fan and every heater on', { driverVentilationLevel: 1, steeringWheelHeating: 1 }, true],
])('with %s the form heats: %#', (_, state, isHeating) => {
  expect(getClimateFormFromState(state, grant(208, 2049)).isHeating).toBe(isHeating);
});

// `toMatchObject` leaves the other fields unchecked, among them the duration, which comes from
// storage.
it('reads switches that are numbers, and treats a temperature of 0 as missing', () => {
  expect(
    getClimateFormFromState({ frontConditioner: 1, windshieldHeating: 0, driverSetTemperature: 0 }),
  ).toMatchObject({
    isClimateControlEnabled: true,
    windshieldHeating: false,
    temperature: 24,
  });
});

// Each row holds the vehicle, the number of points, the first two and the last two. By default, 18
// to 32 in half degrees makes 28 steps and so 29 points; "LO" and "HI" add two. A minimum of 16
// gives whole degrees, unless `loValue` is 15.5.
it.each<[Partial<VehicleBody>, number, number[], number[]]>([
  [{}, 29, [18, 18.5], [31.5, 32]],
  [{ isHaveLoAndHi: 1 }, 31, [17.5, 18], [32, 32.5]],
  [{ isHaveLoAndHi: 1, minTemperature: 16, maxTemperature: 28 }, 15, [15, 16], [28, 31]],
  [{ minTemperature: 16, maxTemperature: 17, loValue: 15.5 }, 3, [16, 16.5], [16.5, 17]],
  [{ minTemperature: 16, maxTemperature: 16.3, temperatureStepLength: 0.1 }, 4, [16, 16.1], [16.2, 16.3]],
])('the set points of %j', (vehicle, count, first, last) => {
  const points = getSetPoints(scaleOf(vehicle));
  expect([points.length, points.slice(0, 2), points.slice(-2)]).toEqual([count, first, last]);
});

// A value off the scale does not go to the nearest point: without "HI", 40 becomes 18 and not 32,
// and 22.25 becomes 18 too.
it.each([
  [17, 1, 17.5],
  [40, 1, 32.5],
  [40, 0, 18],
  [22.25, 0, 18],
  [22.5, 0, 22.5],
] as const)('%d degrees, with LO and HI %d, are shown as %d', (temperature, isHaveLoAndHi, point) => {
  expect(findSetPoint(temperature, scaleOf({ isHaveLoAndHi }))).toBe(point);
});

// `toStrictEqual` makes an extra key fail, so a field without permission must be absent, not
// merely undefined. Turning on also clears the opposite function of a permitted seat, while
// turning off leaves it out.
it.each([
  [
    'heating on',
    getHeatingChanges(true, grant(2094, 2098)),
    {
      leftSeatHeatingLevel: 3,
      leftVentilationLevel: 0,
      steeringWheelHeating: true,
      isHeating: true,
      isClimateControlEnabled: true,
    },
  ],
  [
    'heating off',
    getHeatingChanges(false, grant(2095, 2098)),
    { leftSeatHeatingLevel: 0, windshieldHeating: false, isClimateControlEnabled: false },
  ],
  [
    'cooling on',
    getCoolingChanges(true, grant(2105)),
    {
      passengerVentilationLevel: 3,
      passengerSeatHeatingLevel: 0,
      steeringWheelHeating: false,
      windshieldHeating: false,
      isHeating: false,
      isClimateControlEnabled: true,
    },
  ],
  [
    'cooling off',
    getCoolingChanges(false, grant(2105)),
    { passengerVentilationLevel: 0, isClimateControlEnabled: false },
  ],
])('all %s touches only what is permitted', (_, changes, expected) =>
  expect(changes).toStrictEqual(expected),
);

// The undefined `airPurification` is skipped although the state has true. The duration is ignored
// only through its null mapping; without that, 10 has no counterpart in the state and counts as a
// change.
it('compares parameters with the state under the names that it is given', () => {
  const params = { temperature: 22, duration: 10, airPurification: undefined };
  const state = { driverSetTemperature: 22, airPurification: true };
  expect(
    getIsClimateParamsChanged(params, state, { temperature: 'driverSetTemperature', duration: null }),
  ).toBe(false);
  expect(getIsClimateParamsChanged(params, state, { temperature: 'driverSetTemperature' })).toBe(true);
});
