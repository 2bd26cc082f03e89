/**
 * Asks a guest to sign in before a test drive or a service request; the two prompts differ in text
 * but share button labels.
 */
export const modals = {
  testDrive: {
    authRequest: {
      text: 'Please sign-in or register to schedule a test-drive',
      submitText: 'Login',
      cancelText: 'Later',
    },
  },
  service: {
    authRequest: {
      text: 'Please sign-in or register to submit a request for service',
      submitText: 'Login',
      cancelText: 'Later',
    },
  },
};
