import type { ModelResponse } from '@/api/content/carRecords';

import { getBatteryColor, getCoolantColor, getFuelColors, getTankCapacity, toNumber } from './indicatorRules';

it.each([
  [10.9, 'red300'],
  [11, 'warning'],
  [12.5, 'warning'],
  ['12.6', 'green200'],
  [13, 'green200'],
  [13.1, 'red300'],
  [null, 'SecondaryText'],
  ['', 'SecondaryText'],
  [0, 'red300'],
])('battery at %j V: %s', (value, color) => expect(getBatteryColor(toNumber(value))).toBe(color));

it.each([
  [69, 'red300'],
  [70, 'warning'],
  [90, 'warning'],
  [90.5, 'green200'],
  [110, 'warning'],
  [130, 'warning'],
  [131, 'red300'],
  [null, 'SecondaryText'],
])('coolant at %j °C: %s', (value, color) => expect(getCoolantColor(toNumber(value))).toBe(color));

it.each([
  [29.9, '#F02000'],
  [30, '#F0A400'],
  [70, '#B1F000'],
  [NaN, '#B1F000'],
])('fuel at %d %%: %s', (level, color) => expect(getFuelColors(level)[0]).toBe(color));

const models = [
  { name: 'X14', lsId: '7', brand: { lsId: '301' } },
  { name: 'Y25', lsId: '7', brand: { lsId: '302' } },
  { name: 'Z1', lsId: '8', brand: { lsId: '301' } },
  { name: 'Y21', brand: {} },
] as unknown as ModelResponse[];

it.each([
  [301, 7, 48],
  [302, 7, 65],
  [301, 8, 57],
  [301, 9, 57],
  [undefined, undefined, 57],
])('tank of brand %s, model %s: %d litres', (brandId, modelId, litres) =>
  expect(getTankCapacity(models, brandId, modelId)).toBe(litres),
);
