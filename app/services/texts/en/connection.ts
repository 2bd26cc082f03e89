/**
 * Separates being offline from a missing answer, where resending could duplicate the request.
 */
export const connection = {
  notConnection: 'No internet connection, please try again later',
  unconfirmed: 'There is no answer, but your request may have arrived. Please check before you send it again',
  sendAgain: 'Send again',
  slowConnection: 'Weak internet connection',
};
