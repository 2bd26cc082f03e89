import { useQuery } from '@tanstack/react-query';

import type { BookingCarResponse } from '@/api/shop/BookingCarApi';
import { fetchBookedCars, fetchBookingRequest, getBookedCarsQueryKey } from '@/features/shop/bookingQueries';
import { useAuth } from '@/services/auth/useAuth';

import { isCarInDraftStore } from './bookingState';

/** The user's running booking of a car. The platform refuses a second one without saying whose the first is. */
export async function fetchOwnBooking(vehicleId: string): Promise<BookingCarResponse | null> {
  const bookings = await fetchBookedCars();
  // A request that cannot be read belongs to some other car, or to one that the platform has dropped.
  const requests = await Promise.all(
    bookings.map(({ bookingRequestId }) => fetchBookingRequest(bookingRequestId).catch(() => undefined)),
  );
  const isOfCar = (request: (typeof requests)[number]) =>
    request?.data.vehicle?.id === vehicleId && isCarInDraftStore(request.data);
  return bookings.find((_, index) => isOfCar(requests[index])) ?? null;
}

export const useOwnBookingQuery = (vehicleId: string) =>
  useQuery({
    queryKey: [...getBookedCarsQueryKey(), 'of-car', vehicleId],
    queryFn: () => fetchOwnBooking(vehicleId),
    enabled: !!useAuth().isAuth,
  });
