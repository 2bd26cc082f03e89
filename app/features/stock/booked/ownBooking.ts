import { useQuery } from '@tanstack/react-query';

import type { BookingCarResponse } from '@/api/shop/BookingCarApi';
import { fetchBookedCars, fetchBookingRequest, getBookedCarsQueryKey } from '@/features/shop/bookingQueries';
import { useAuth } from '@/services/auth/useAuth';

import { isCarInDraftStore } from './bookingState';

/** The platform rejects a second booking of a car without saying if the first one is the user's. */
export async function fetchOwnBooking(vehicleId: string): Promise<BookingCarResponse | null> {
  const bookings = await fetchBookedCars();
  // Ignore requests that cannot be loaded: they belong to other cars, or the platform has deleted them.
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
