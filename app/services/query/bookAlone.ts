import { userLeftListeners } from '@/services/auth/sessionListeners';
import { Refusal } from '@/services/errors/Refusal';
import { localizedStrings } from '@/services/locale/localizedStrings';

/** The cars for which a booking has been sent and not been answered. */
const carsOnTheWay = new Set<number | string>();
userLeftListeners.add(() => carsOnTheWay.clear());

/** Refuses a second booking for a car while one is on its way: the form that has sent it may have been left. */
export async function bookAlone<Booked>(car: number | string, book: () => Promise<Booked>): Promise<Booked> {
  if (carsOnTheWay.has(car)) throw new Refusal(localizedStrings.alerts.serviceRequest.onTheWayText);
  carsOnTheWay.add(car);
  try {
    return await book();
  } finally {
    carsOnTheWay.delete(car);
  }
}
