/**
 * Gives the wording for the outcome of a sent request: sent, failed or, for a service request,
 * still waiting on an earlier one. In `sentRequests` the order, booking and zone titles have a
 * `{0}` slot. The zone title brings its own quotes, so the value goes in without them.
 */
export const alerts = {
  requestSent: 'Your request has been sent!',
  requestFailed: 'Your request has not been sent!',
  serviceRequest: {
    successText: 'A dealer will contact you shortly to confirm an appointment.',
    onTheWayText: 'Your earlier request is still on its way. Please wait for the answer.',
    errorText: 'Try sending the request again or try again later.',
  },
  /** Titles of the dialog about a request without a response. The time of the request follows them. */
  sentRequests: {
    order: 'Your order of {0}',
    visit: 'Your request for a service visit',
    bookedVisits: 'Your booked visits',
    booking: 'Your booking of {0}',
    tariff: 'Your tariff',
    card: 'Your roadside assistance card',
    cards: 'Your roadside assistance cards',
    sharedAccess: 'Access to your car',
    usersWithAccess: 'Who has access',
    zone: 'Your zone "{0}"',
    testDrive: 'Your request for a test drive',
    call: 'Your request for a call',
    question: 'Your question',
    message: 'Your message',
  },
};
