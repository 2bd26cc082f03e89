import type { ModelResponse } from '@/api/content/carRecords';
import { lookUp } from '@/services/utils/lookUp';
import type { TextColorName } from '@/ui/theme/themedStyles';

export type StateValue = string | number | null | undefined;

/** Litres by the model's name. */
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

/** NaN for a value that is missing or no number. */
export const toNumber = (value: StateValue): number => (value == null || value === '' ? NaN : Number(value));

/** The ids are those of the dealer system. */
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

/** From the top of the fill to its bottom, by the level in per cent. */
export function getFuelColors(level: number): readonly [string, string] {
  if (level < 30) return ['#F02000', '#FFCDC500'];
  return level < 70 ? ['#F0A400', '#FFEBC000'] : ['#B1F000', '#F6FCE900'];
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
