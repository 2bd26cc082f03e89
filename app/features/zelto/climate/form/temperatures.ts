import { VehicleBodyIsHaveLoAndHiEnum } from '@/api/telematics/enumerations';
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';

/** The temperatures that can be set in a car, in °C. */
export interface TemperatureScale {
  minTemperature: number;
  maxTemperature: number;
  tempStep: number;
  /** Whether the scale also has "LO" and "HI", below and above the numbers. */
  hasLOAndHI: boolean;
  loTemp?: number;
  hiTemp?: number;
}

const DEFAULT_MIN = 18;
const DEFAULT_MAX = 32;

const hasLOAndHI = (vehicle?: VehicleBody) => vehicle?.isHaveLoAndHi === VehicleBodyIsHaveLoAndHiEnum.Yes;

export function getTemperatureScale(vehicle?: VehicleBody): TemperatureScale {
  const hasHalfDegrees =
    (vehicle?.minTemperature || DEFAULT_MIN) === DEFAULT_MIN || vehicle?.loValue === 15.5;
  return {
    minTemperature: vehicle?.minTemperature ?? DEFAULT_MIN,
    maxTemperature: vehicle?.maxTemperature ?? DEFAULT_MAX,
    tempStep: vehicle?.temperatureStepLength || (hasHalfDegrees ? 0.5 : 1),
    hasLOAndHI: hasLOAndHI(vehicle),
    loTemp: vehicle?.loValue,
    hiTemp: vehicle?.hiValue,
  };
}

/** The lowest and the highest setting, if the car reports them. */
export const getTemperatureBounds = (vehicle?: VehicleBody) => ({
  lower: (hasLOAndHI(vehicle) ? vehicle?.loValue : undefined) ?? vehicle?.minTemperature,
  upper: (hasLOAndHI(vehicle) ? vehicle?.hiValue : undefined) ?? vehicle?.maxTemperature,
});

/** The temperature sent for "heat" or "cool" to air conditioners without a temperature setting. */
export const getExtremeTemperature = (isHeating: boolean, vehicle?: VehicleBody): number =>
  isHeating
    ? (vehicle?.maxTemperature ?? vehicle?.hiValue ?? 100)
    : (vehicle?.minTemperature ?? vehicle?.loValue ?? 0);

/** In ascending order. "LO" is the first and "HI" the last, if the car has them. */
export function getSetPoints(scale: TemperatureScale): number[] {
  const { minTemperature: min, maxTemperature: max, tempStep } = scale;
  // Rounding: a step like 0.1 has no exact binary representation.
  const round = (number: number) => Math.round(number * 1000) / 1000;
  const length = Math.floor(round((max - min) / tempStep)) + 1;
  const numbers = Array.from({ length }, (_, index) => round(min + index * tempStep));
  if (!scale.hasLOAndHI) return numbers;

  const lo = scale.loTemp ?? (min === DEFAULT_MIN ? 17.5 : 15);
  const hi = scale.hiTemp ?? (max === DEFAULT_MAX ? 32.5 : 31);
  // Skip numbers equal to "LO" or "HI": they would be displayed as those.
  return [lo, ...numbers.filter((number) => number !== lo && number !== hi), hi];
}

/** The set point that displays a temperature; the lowest one if none matches. */
export function findSetPoint(temperature: number, scale: TemperatureScale): number | undefined {
  const points = getSetPoints(scale);
  if (points.includes(temperature)) return temperature;
  const last = points.at(-1);
  return scale.hasLOAndHI && last !== undefined && temperature > last ? last : points[0];
}
