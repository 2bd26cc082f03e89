/**
 * Apologizes after an application error and offers a restart or feedback, with a thank-you title
 * for the feedback dialog.
 */
export const errorBoundary = {
  title: 'Something went wrong',
  text: 'Sorry, an error has occurred in the application. We have sent a technical report to fix it as soon as possible. You can help us by leaving the feedback by the button below. Thanks for understanding!',
  reloadButton: 'Restart app',
  feedbackButton: 'Tell what happened',
  modalTitle: 'Thank you for your contribution to improving the app!',
};
