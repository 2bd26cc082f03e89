/**
 * Keeps the marketplace label in a group of its own.
 */
export const marketplace = {
  marketplace: 'Marketplace',
};
