/*
 * Books a car from the stock and answers a health check. A booking moves the car from
 * `world.stock.vehicles_vehicles` to `world.bookings`, and all checks come before the first
 * change, so a refused form leaves both as they were.
 */
import { DefaultApi } from '@/api/payments/DefaultApi';
import { type BookingRequestForm, MobileApi } from '@/api/payments/MobileApi';

import { createBooking } from '../../data/stock/bookings';
import { refuse } from '../../Refusal';
import { findOrRefuse, readRecord } from '../findOrRefuse';
import { handlersFor, type RestCall } from '../routing/handler';

const NEEDED = [
  'first_name',
  'last_name',
  'phone',
  'email',
  'region',
  'dealership_id',
  'confirm_personal_data_processing_policy',
] as const;

/** Removes the car from the published store. */
function book({ world, body, user }: RestCall) {
  const form = readRecord<BookingRequestForm>(body) as BookingRequestForm;
  if (NEEDED.some((field) => !form[field])) refuse(400, 'bad_request', 'Заполните все поля заявки.');
  // Has to precede the stock lookup: a booked car has left the stock and would be reported as
  // unknown instead of as a conflict.
  if (world.bookings.some(({ vehicle }) => vehicle?.id === form.vehicle_id))
    refuse(409, 'conflict', 'Этот автомобиль уже забронирован.');
  const listed = world.stock.vehicles_vehicles ?? [];
  const vehicle = findOrRefuse(listed, form.vehicle_id);

  world.stock.vehicles_vehicles = listed.filter((other) => other !== vehicle);
  const terms = {
    referalCode: form.promo,
    dealershipId: form.dealership_id,
    dealership: form.dealership,
    dealershipAddress: form.dealership_address,
  };
  // The newest booking goes first. With 4 bookings stored, the new one is created with number 5.
  world.bookings.unshift(createBooking(world.bookings.length + 1, user?.id ?? null, vehicle, terms));
}

export const handlers = {
  ...handlersFor(DefaultApi, { healthcheckPayServiceHealthcheckGet: () => ({ status: 'ok' }) }),
  ...handlersFor(MobileApi, { bookingRequestPayServiceApiV1MobileFormsBookingRequestPost: book }),
};
