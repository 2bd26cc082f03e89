import type { ExternalCarDetailResponse } from '@/api/users/externalCarRecords';
import { localizedStrings } from '@/services/locale/localizedStrings';

type TechData = Partial<ExternalCarDetailResponse>;

/** The dealer system sends 0 for unknown numbers. */
const toText = (value: string | number | null | undefined, unit = '') =>
  value ? `${value}${unit}` : undefined;

/** Engine volume and power. Undefined if both are unknown. */
export function describeEngine({ engineVolumeName, enginePower }: TechData): string | undefined {
  if (!engineVolumeName && !enginePower) return undefined;
  const { car, formatString } = localizedStrings;
  return formatString(car.carInfoWithEngine, engineVolumeName ?? '', toText(enginePower) ?? '');
}

/** All technical data in the order of the screen. `text` is undefined for missing values. */
export function listTechData(data: TechData): { label: string; text?: string }[] {
  const { car, common } = localizedStrings;
  return [
    { label: car.yearCreate, text: toText(data.yearProd) },
    { label: car.color, text: toText(data.colorName) },
    { label: car.engine, text: toText(data.fuelName) },
    { label: car.vin, text: toText(data.vin) },
    { label: car.gearbox, text: toText(data.transmissionName) },
    { label: car.bodyType, text: toText(data.bodyTypeName) },
    { label: car.engineVolume, text: toText(data.engineVolumeName) },
    { label: car.horsepower, text: toText(data.enginePower, ` ${car.kWt}`) },
    { label: car.kph, text: toText(data.maxAcceleration, common.sec) },
    { label: car.transmission, text: toText(data.gearTypeName) },
  ];
}
