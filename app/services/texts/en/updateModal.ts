/**
 * Tells users of an outdated version to get the new one from the store.
 */
export const updateModal = {
  title: 'Download a new version\nof the application',
  description:
    'Your version of the application is out of date. Please download a new version from the link below.',
  buttonText: 'To the app store',
};
