/*
 * Loads the list of booked cars and single booking requests, and offers both as queries. The key
 * of a request starts with the key of the list, so invalidating the list key also covers each
 * request, unless the match is exact.
 */
import { useQuery } from '@tanstack/react-query';

import type { CollectionItem } from '@/api/client/responses';
import type { BookingCarResponse } from '@/api/shop/BookingCarApi';
import type { StockBookingRequest } from '@/api/stock/ContentOrdersBookingRequestsApi';
import { BookingCarApi } from '@/services/backend/registry/shop';
import { RudeBookingRequestsApi } from '@/services/backend/registry/stock';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readPageItems, readRecord } from '@/services/query/responses';

/**
 * Just one page is requested, so this is also the limit of the list.
 */
const MAX_BOOKINGS = 1000;

export const getBookedCarsQueryKey = () => ['shop', 'bookedCars'] as const;

export const fetchBookedCars = async () =>
  readPageItems(await BookingCarApi.bookingCarControllerFindMany(MAX_BOOKINGS, 0));

export const fetchBookingRequest = async (id: string) =>
  readRecord(await RudeBookingRequestsApi.contentGetOrdersBookingRequestsDraft(id));

export const useBookedCarsQuery = (options?: QueryOverrides<BookingCarResponse[]>) =>
  useQuery({
    queryKey: getBookedCarsQueryKey(),
    queryFn: fetchBookedCars,
    ...options,
  });

/** Only the draft store returns the latest state of a booking request. */
export const useBookingRudeQuery = (
  id: string,
  options?: QueryOverrides<CollectionItem<StockBookingRequest>>,
) =>
  useQuery({
    queryKey: [...getBookedCarsQueryKey(), id],
    // The arrow function is needed because React Query calls `queryFn` with its own context
    // object, not with the id.
    queryFn: () => fetchBookingRequest(id),
    ...options,
  });
