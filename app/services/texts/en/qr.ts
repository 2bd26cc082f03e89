/**
 * Explains the QR invitation in ordered steps; the second refers to step 3 by number, so
 * reordering them breaks it.
 */
export const qr = {
  title: 'Your personal QR code',
  stepsTitle: 'Invite a friend! To do this, your friend should:',
  steps: [
    'Scan QR code',
    "Install the A&L app from the phone's app store, or go to step 3 if it is already installed",
    'Create an account in the A&L app',
  ],
};
