import type { ModelResponse } from '@/api/content/carRecords';
import { lookUp } from '@/services/utils/lookUp';
import type { TextColorName } from '@/ui/theme/themedStyles';

export type StateValue = string | number | null | undefined;

/** Litres by model name. */
export const FuelTankCapacityEnum = {
  X12: 57,
  X14: 48,
  'X14 GT': 48,
  Y21: 51,
  Y23: 57,
  Y25: 65,
  'Y25 4WD': 65,
  Y27: 65,
} as const;

export const DEFAULT_FUEL_TANK_CAPACITY = 57;

/** NaN if the value is missing or not a number. */
export const toNumber = (value: StateValue): number => (value == null || value === '' ? NaN : Number(value));

/** `brandId` and `modelId` are ids of the dealer system (`lsId`). */
export function getTankCapacity(
  models: readonly ModelResponse[] | undefined,
  brandId?: StateValue,
  modelId?: StateValue,
): number {
  const model = models?.find(
    ({ brand, lsId }) => toNumber(brand?.lsId) === toNumber(brandId) && toNumber(lsId) === toNumber(modelId),
  );
  return lookUp(FuelTankCapacityEnum, model?.name) ?? DEFAULT_FUEL_TANK_CAPACITY;
}

/** Gradient colours from top to bottom. */
export function getFuelColors(percent: number): readonly [string, string] {
  if (percent < 30) return ['#F02000', '#FFCDC500'];
  return percent < 70 ? ['#F0A400', '#FFEBC000'] : ['#B1F000', '#F6FCE900'];
}

export function getBatteryColor(volts: number): TextColorName {
  if (Number.isNaN(volts)) return 'SecondaryText';
  if (volts < 11 || volts > 13) return 'red300';
  return volts > 12.5 ? 'green200' : 'warning';
}

export function getCoolantColor(degrees: number): TextColorName {
  if (Number.isNaN(degrees)) return 'SecondaryText';
  if (degrees < 70 || degrees > 130) return 'red300';
  return degrees > 90 && degrees < 110 ? 'green200' : 'warning';
}
