import { VehicleBodyIsHaveLoAndHiEnum } from '@/api/telematics/enumerations';
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';

/** What a car's climate can be set to, in degrees. */
export interface TemperatureScale {
  minTemperature: number;
  maxTemperature: number;
  tempStep: number;
  /** The settings "LO" and "HI" lie beyond the numbers. */
  hasLOAndHI: boolean;
  loTemp?: number;
  hiTemp?: number;
}

const USUAL_MIN = 18;
const USUAL_MAX = 32;

const hasLOAndHI = (vehicle?: VehicleBody) => vehicle?.isHaveLoAndHi === VehicleBodyIsHaveLoAndHiEnum.Yes;

export function getTemperatureScale(vehicle?: VehicleBody): TemperatureScale {
  const hasHalves = (vehicle?.minTemperature || USUAL_MIN) === USUAL_MIN || vehicle?.loValue === 15.5;
  return {
    minTemperature: vehicle?.minTemperature ?? USUAL_MIN,
    maxTemperature: vehicle?.maxTemperature ?? USUAL_MAX,
    tempStep: vehicle?.temperatureStepLength || (hasHalves ? 0.5 : 1),
    hasLOAndHI: hasLOAndHI(vehicle),
    loTemp: vehicle?.loValue,
    hiTemp: vehicle?.hiValue,
  };
}

/** The coldest and the warmest setting, as far as the car names them. */
export const getTemperatureBounds = (vehicle?: VehicleBody) => ({
  lower: (hasLOAndHI(vehicle) ? vehicle?.loValue : undefined) ?? vehicle?.minTemperature,
  upper: (hasLOAndHI(vehicle) ? vehicle?.hiValue : undefined) ?? vehicle?.maxTemperature,
});

/** What stands for "heat" or "cool" where the air conditioner takes no temperature. */
export const getExtremeTemperature = (isHeating: boolean, vehicle?: VehicleBody): number =>
  isHeating
    ? (vehicle?.maxTemperature ?? vehicle?.hiValue ?? 100)
    : (vehicle?.minTemperature ?? vehicle?.loValue ?? 0);

/** From cold to warm; with "LO" and "HI", these are the first and the last. */
export function getSetPoints(scale: TemperatureScale): number[] {
  const { minTemperature: min, maxTemperature: max, tempStep } = scale;
  // A step like 0.1 has no exact binary form.
  const round = (number: number) => Math.round(number * 1000) / 1000;
  const length = Math.floor(round((max - min) / tempStep)) + 1;
  const numbers = Array.from({ length }, (_, index) => round(min + index * tempStep));
  if (!scale.hasLOAndHI) return numbers;

  const lo = scale.loTemp ?? (min === USUAL_MIN ? 17.5 : 15);
  const hi = scale.hiTemp ?? (max === USUAL_MAX ? 32.5 : 31);
  // A number that "LO" or "HI" stands for, too, could not be told from it.
  return [lo, ...numbers.filter((number) => number !== lo && number !== hi), hi];
}

/** The set point that shows a temperature; the first one where none does. */
export function findSetPoint(temperature: number, scale: TemperatureScale): number | undefined {
  const points = getSetPoints(scale);
  if (points.includes(temperature)) return temperature;
  const last = points.at(-1);
  return scale.hasLOAndHI && last !== undefined && temperature > last ? last : points[0];
}
