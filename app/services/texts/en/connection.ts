export const connection = {
  notConnection: 'No internet connection, please try again later',
  slowConnection: 'Weak internet connection',
};
