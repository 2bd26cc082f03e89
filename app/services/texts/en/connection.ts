export const connection = {
  notConnection: 'No internet connection, please try again later',
  lostAnswer:
    'There is no answer, but the request may have arrived. The next attempt will look for it first.',
  slowConnection: 'Weak internet connection',
};
