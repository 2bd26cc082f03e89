/**
 * Keeps the label for ordering a call.
 */
export const orderCall = {
  order: 'Order a call',
};
