import type { CollectionItem } from '@/api/client/responses';
import type { BookingCarResponse } from '@/api/shop/BookingCarApi';
import type { StockBookingRequest } from '@/api/stock/ContentOrdersBookingRequestsApi';
import type { StockVehicle } from '@/api/stock/vehicleRecords';

import { dealers } from '../dealers';
import type { StockCollections } from './stock';
import { OWNER_ID } from '../users';

/** A booking in the shop's format, with the data of the stock platform. */
export interface Booking {
  /** Null for a guest. */
  userId: string | null;
  record: BookingCarResponse;
  request: StockBookingRequest;
  /** The booked car. Until the booking ends, only the draft store contains it. */
  vehicle?: CollectionItem;
}

type Terms = Pick<BookingCarResponse, 'referalCode' | 'dealershipId' | 'dealership' | 'dealershipAddress'>;

export const createBooking = (
  number: number,
  userId: string | null,
  vehicle: CollectionItem,
  terms: Terms,
  status = 'not_paid',
): Booking => ({
  userId,
  vehicle,
  record: {
    id: `booking-${number}`,
    bookingRequestId: `booking-request-${number}`,
    status: 'processed',
    ...terms,
  },
  request: {
    status,
    isExpired: false,
    vehicle: { id: vehicle.id, collectionId: 'vehicles_vehicles', disabled: false },
    brand: (vehicle.data as Partial<StockVehicle>).brand,
  },
});

const states = ['paid', 'not_paid', 'lead', 'processed', 'delivery', 'completed', 'expired'];

/** The first owner has a booking in every state. The car of the expired booking is on sale again. */
export function createBookings({ vehicles_vehicles: vehicles = [] }: StockCollections): Booking[] {
  const {
    pointId: dealershipId,
    name: dealership,
    address: dealershipAddress,
  } = dealers.find(({ brandIds }) => brandIds.length > 1)!;
  // The app supports only the two brands that it sells.
  const cars = vehicles.filter(({ data }) => {
    const { brand, media } = data as Partial<StockVehicle>;
    return media && brand?.id !== 'brand-tavrin';
  });
  return states.map((state, index) => {
    const listed = cars[(index * 4) % cars.length]!;
    const terms = { dealershipId, dealership, dealershipAddress, referalCode: index === 0 ? 'ZEZ2026' : '' };
    if (state !== 'expired')
      return createBooking(
        index + 1,
        OWNER_ID,
        { ...listed, id: `booked-vehicle-${index + 1}` },
        terms,
        state,
      );
    const { vehicle: _, ...booking } = createBooking(index + 1, OWNER_ID, listed, terms);
    return { ...booking, request: { ...booking.request, isExpired: true } };
  });
}
