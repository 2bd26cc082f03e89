export const alerts = {
  requestSent: 'Your request has been sent!',
  requestFailed: 'Your request has not been sent!',
  requestUnclear: 'Your request may have been sent',
  serviceRequest: {
    successText: 'A dealer will contact you shortly to confirm an appointment.',
    earlierText: 'The dealer already has your earlier request for {0}. It has not been sent again.',
    onTheWayText: 'Your earlier request is still on its way. Please wait for the answer.',
    errorText: 'Try sending the request again or try again later.',
  },
};
