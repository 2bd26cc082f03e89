import { useId } from 'react';

/**
 * Gradient ids are global to a browser page: two pictures with the same id would share one gradient, and
 * lose it when the first is hidden. Gives a function from a local name to an id of this picture alone.
 */
export function useGradientId(): (name: string) => string {
  const picture = useId().replace(/\W/g, '');
  return (name) => `${name}${picture}`;
}
