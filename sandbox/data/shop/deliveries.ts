/*
 * Generates pickup points for a city and prices a delivery. `calculateDelivery` searches the same
 * list that `listPickupPoints` returns, so a point's id and position must come out the same on
 * each call. They do, because everything is derived from the index and nothing is random.
 */
import type {
  ShopCalculationDeliveryResponse,
  ShopDeliveryResponse,
  ShopPickupPointResponse,
} from '@/api/shop/deliveryRecords';

import { cities } from '../dealers';

export const deliveries = {
  toPoint: { id: 10, name: 'В пункт выдачи', deliveryType: 'pvz' },
  courier: { id: 11, name: 'Курьером до двери', deliveryType: 'courier' },
  freeCourier: { id: 12, name: 'Курьером дилера', deliveryType: 'courier' },
} satisfies Record<string, ShopDeliveryResponse>;

const STREETS = [
  'Ольховая улица',
  'Прибрежный проезд',
  'Малиновая улица',
  'Прудовый переулок',
  'Яблоневый бульвар',
];
/** Number of pickup points of the first two `cities`. The others have none. */
const POINT_COUNTS = [300, 12];
/** In radians. With this angle between them, points on a spiral never form lines. */
const GOLDEN_ANGLE = 2.39996;

/**
 * An unknown or missing city gives index -1, hence no city and an empty list.
 */
export function listPickupPoints(cityName: string | null | undefined): ShopPickupPointResponse[] {
  const place = cities.findIndex(({ name }) => name === cityName);
  const city = cities[place];
  if (!city) return [];
  return Array.from({ length: POINT_COUNTS[place] ?? 0 }, (_, index) => {
    const number = index + 1;
    // In degrees. The square root keeps the density of points even as the spiral grows: point 1
    // lies 0.008 from the centre, point 100 lies 0.08.
    const reach = 0.008 * Math.sqrt(number);
    return {
      id: `point-${place + 1}-${number}`,
      code: `PVZ${place + 1}${String(number).padStart(3, '0')}`,
      address: `${STREETS[index % STREETS.length]}, ${number}`,
      coords: {
        latitude: (city.latitude + reach * Math.sin(number * GOLDEN_ANGLE)).toFixed(6),
        longitude: (city.longitude + 1.7 * reach * Math.cos(number * GOLDEN_ANGLE)).toFixed(6),
      },
      tel: index % 3 ? '+79000000301' : '+79000000301, (900) 000-03-02',
      schedule: index % 2 ? 'Ежедневно 10:00–21:00' : 'Пн–Пт 09:00–20:00, Сб 10:00–16:00',
      transit: index % 4 === 3 ? '' : '2–4 дня',
    };
  });
}

/** Undefined if the city has no such method or point. */
export function calculateDelivery(
  { deliveryId, city, pointId }: { deliveryId: unknown; city?: string; pointId?: string },
  pieces: number,
): ShopCalculationDeliveryResponse | undefined {
  // Compared as strings, so 10 and '10' both match.
  const is = ({ id }: ShopDeliveryResponse) => String(id) === String(deliveryId);
  // The courier methods return before the city and point are looked at.
  if (is(deliveries.freeCourier)) return { value: 0, transit: '5–7 дней' };
  if (is(deliveries.courier)) return { value: 400 + 50 * pieces, transit: '1–2 дня' };
  const index = listPickupPoints(city).findIndex(({ id }) => id === pointId);
  if (!is(deliveries.toPoint) || index < 0) return undefined;
  // The fifth point has index 4, so four pieces cost 150 + 120 + 40 = 310. The surcharge repeats
  // after ten points.
  return { value: 150 + 30 * pieces + 10 * (index % 10), transit: '2–4 дня' };
}
