/**
 * Keeps the label for booking a service.
 */
export const service = {
  book: 'Book a service',
};
