/*
 * Checks the store and the displayed state of a booking together, for the same request.
 */
import { getBookingState, isCarInDraftStore } from './bookingState';

// The last two rows differ in payment: both bookings show 'expired', but only the paid one keeps
// its car in the draft store. The first row is a request that is not loaded.
it.each([
  { request: undefined, isDraft: true, state: undefined },
  { request: { isExpired: false, status: 'lead' }, isDraft: true, state: 'lead' },
  { request: { isExpired: true, status: 'paid' }, isDraft: true, state: 'expired' },
  { request: { isExpired: true, status: 'not_paid' }, isDraft: false, state: 'expired' },
])('$request: state $state, car in the draft store $isDraft', ({ request, isDraft, state }) => {
  expect([isCarInDraftStore(request), getBookingState(request)]).toEqual([isDraft, state]);
});
