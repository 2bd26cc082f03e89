/*
 * Lists the cars a user has booked and marks a booking as paid. Both work on `world.bookings` and
 * need a signed-in user.
 */
import { BookingCarApi, type BookingCarDto } from '@/api/shop/BookingCarApi';

import { refuse } from '../../../Refusal';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, paginate } from '../../routing/handler';

export const handlers = handlersFor(BookingCarApi, {
  bookingCarControllerFindMany: ({ world, query, requireUser }) => {
    const { id } = requireUser();
    // Filters and unwraps in one pass: an empty array adds nothing to the result.
    return paginate(
      world.bookings.flatMap(({ userId, record }) => (userId === id ? record : [])),
      query,
    );
  },
  /** Called after a payment, which it saves in the booking request. */
  bookingCarControllerCreate: ({ world, body, requireUser }) => {
    const { bookingRequestId } = readRecord<BookingCarDto>(body);
    // The owner is compared too, so another user's booking gives a 404.
    const booking = world.bookings.find(
      ({ userId, record }) => userId === requireUser().id && record.bookingRequestId === bookingRequestId,
    );
    if (!booking) return refuse(404, 'not_found', 'Заявка на бронирование не найдена.');
    // The status is stored in two places, which have to change together.
    booking.record.status = booking.request.status = 'paid';
  },
});
