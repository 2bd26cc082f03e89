/**
 * Pairs a title and a text for each outcome of sending an application.
 */
export const request = {
  success: {
    title: 'Your application has been successfully sent!',
    text: 'Manager will contact you soon',
  },
  error: {
    title: 'Sorry, something went wrong...',
    text: 'Please contact us or try again',
  },
};
