/*
 * Checks the conversion between a preparation plan and its form, along with the helpers for
 * options, temperatures and ids. Most cases start from the blank form, change a few values and
 * convert it with a chosen car and set of permissions, since both decide what ends up in the plan.
 */
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import { PreparationCommandTypeEnum, PreparationStatusEnum } from '@/platform/telematicsSdk/enums';

import {
  checkPreparationConfigSomeClimateValuePicked,
  getNextPlanId,
  optionPermissions,
} from './planOptions';
import {
  getPlanTemperatureScale,
  getPreparationConfigDefaultValues,
  toPreparationPlan,
} from './PreparationForm';
import type { ZeltoPermissions } from '../permissions/getIsZAVCommandPermitted';

const grant = (...ids: number[]) =>
  Object.fromEntries(ids.map((id) => [id, { state: true }])) as ZeltoPermissions;
/**
 * Type 1 is the default here. The temperature cases that need the other behaviour override it with
 * 0.
 */
const car = (fields: Partial<VehicleBody>) =>
  ({ vin: 'VIN', airConditionerType: 1, ...fields }) as VehicleBody;
const blank = getPreparationConfigDefaultValues();

test('a plan converted to a form and back is unchanged, except for fields that only the car sets', () => {
  const plan = {
    id: '3',
    name: 'Утро',
    isEnabled: false,
    startTime: 1380,
    weekDays: [7],
    temperature: 21.5,
    autoConditioner: true,
    airConditioner: true,
    rearAirDefrost: true,
    sideMirrorHeating: false,
    leftVentilationLevel: 2,
    commandType: PreparationCommandTypeEnum.Set,
  };
  // `status` and `createdAt` are added only for this step. The strict comparison below fails if
  // either returns in the converted plan.
  const values = getPreparationConfigDefaultValues({
    ...plan,
    status: PreparationStatusEnum.Failed,
    createdAt: 1,
  });
  // The first two are plan options under their form names, `airConditioner` and `rearAirDefrost`.
  // The seat level is missing from the plan and must become 0, not undefined.
  expect(values).toMatchObject({
    isClimateControlEnabled: true,
    rearWindowAirDefrost: true,
    driverSeatHeatingLevel: 0,
  });
  // Only the four options present in the plan are granted. Granting another would add its off
  // value to the result and break the strict equality, while the granted `sideMirrorHeating` stays
  // in as false.
  expect(
    toPreparationPlan('3', values, { vehicle: car({}), permissions: grant(2301, 2304, 2305, 23014) }),
  ).toStrictEqual(plan);
});

test('a plan that runs once opens without a selected day', () => {
  // Without permissions the conversion omits every option, so this plan holds only the general
  // fields.
  const plan = { ...toPreparationPlan('1', blank, {}), weekDays: [0] };
  expect(Object.values(getPreparationConfigDefaultValues(plan).weekdays)).toEqual(Array(7).fill(false));
});

// In the last case `airPurification` is on in the form, but only 2301 is granted. The conversion
// drops the option, so nothing selected is left to find.
test.each([
  ['none is on', {}, Object.values(optionPermissions), false],
  ['a seat is on', { rightSeatHeatingLevel: 1 }, [23011], true],
  ['only an option without a permission is on', { airPurification: true }, [2301], false],
])('checks that at least one option is selected: %s', (_, changes, ids, isPicked) => {
  const plan = toPreparationPlan(
    '1',
    { ...blank, ...changes },
    { vehicle: car({}), permissions: grant(...ids) },
  );
  expect(checkPreparationConfigSomeClimateValuePicked(plan)).toBe(isPicked);
});

// With type 0 the form temperature is ignored and a limit of the car is sent. Otherwise the value
// is fitted to the scale: 12 lies below the minimum of 18, so 18 is sent.
test.each<[string, Partial<VehicleBody>, object, number]>([
  ['the highest for heating', { airConditionerType: 0, maxTemperature: 30 }, { isHeating: true }, 30],
  ['the lowest for cooling', { airConditionerType: 0, minTemperature: 17 }, { isHeating: false }, 17],
  [
    'the displayed one if the form value is outside the scale',
    { minTemperature: 18 },
    { temperature: 12 },
    18,
  ],
])('the temperature sent is %s', (_, fields, changes, temperature) => {
  expect(toPreparationPlan('1', { ...blank, ...changes }, { vehicle: car(fields) }).temperature).toBe(
    temperature,
  );
});

// The reported step lengths of 1 and 0.5 are there to be ignored. The expected steps match the gap
// between `minTemperature` and `loValue` instead: 16 - 15.5 = 0.5 and 16 - 15 = 1.
test.each([
  [undefined, 0.5],
  [car({ minTemperature: 16, loValue: 15.5, temperatureStepLength: 1 }), 0.5],
  [car({ minTemperature: 16, loValue: 15, temperatureStepLength: 0.5 }), 1],
])('the step for %j is %d', (vehicle, step) => {
  expect(getPlanTemperatureScale(vehicle).tempStep).toBe(step);
});

// Gaps are not filled: after 3 and 7 comes 8, not 4, and the id that is not a number does no harm.
test.each([
  [[], 1],
  [['3', '7', 'x'], 8],
  [['x', '-4'], 0],
])('after the ids %j comes %i', (ids, nextId) => {
  expect(getNextPlanId(ids.map((id) => ({ id })))).toBe(nextId);
});
