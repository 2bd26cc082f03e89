/*
 * Creates twelve geofences around one particular car, chosen by its VIN, and an empty list for
 * other cars.
 */
import type { EFbodyList } from '@/api/telematics/zeltoGeofenceRecords';

import type { Car } from '../cars';

const CAR_WITH_ZONES = 'XAVX12E47N0000101';

const names = [
  'Дом',
  'Работа',
  'Дача',
  'Школа',
  'Спортзал',
  'Дом родителей',
  'Аэропорт',
  'Детский сад',
  'Бассейн',
  'Парк',
  'Рынок',
  'Платная парковка в центре города',
];

/** Zones around the position of the car. Every second one is a rectangle. */
export function createZones({ vin, position }: Car): EFbodyList[] {
  if (vin !== CAR_WITH_ZONES) return [];
  return names.map((name, index) => {
    // The zones form a spiral: index 0 lies on the car, and each next one turns by 2.4 radians and
    // moves further out.
    const leftLat = position.latitude + 0.004 * index * Math.cos(index * 2.4);
    const leftLon = position.longitude + 0.007 * index * Math.sin(index * 2.4);
    const shape =
      index % 2 === 0
        ? ({ fenceType: 0, radius: 300 + 50 * index } as const)
        : ({ fenceType: 1, radius: 1, rightLat: leftLat - 0.006, rightLon: leftLon + 0.014 } as const);
    // Indexes 0, 3, 6 and 9 get alarm type 1, and indexes 2, 6 and 10 get state 0.
    return {
      id: index + 1,
      name,
      alarmType: index % 3 === 0 ? 1 : 0,
      state: index % 4 === 2 ? 0 : 1,
      leftLat,
      leftLon,
      ...shape,
    };
  });
}
