export const connection = {
  notConnection: 'No internet connection, please try again later',
  lostAnswer:
    'There is no answer, but the request may have arrived. The next attempt will look for it first.',
  lostAnswerOfGuest:
    'There is no answer, but the request may have arrived. Please call the dealer before you send it again.',
  unconfirmed: 'There is no answer, but your request may have arrived. Please check before you send it again',
  sendAgain: 'Send again',
  slowConnection: 'Weak internet connection',
};
