/**
 * Presents the car concierge, with its call label and payment terms.
 */
export const carConcierge = {
  title: 'Car concierge LUNARO',
  howItWorks: 'How it works?',
  call: 'Call',
  hint: 'Payment only for Technical Maintenance and agreed work',
};
