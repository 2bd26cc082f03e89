export const alerts = {
  requestSent: 'Your request has been sent!',
  requestFailed: 'Your request has not been sent!',
  serviceRequest: {
    successText: 'A dealer will contact you shortly to confirm an appointment.',
    errorText: 'Try sending the request again or try again later.',
  },
};
