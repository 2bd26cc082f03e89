import { useId } from 'react';

/**
 * SVG gradient ids are global in a browser page: two pictures with the same id would share one gradient and lose it
 * when the first is hidden. Returns a function that makes a local name unique to this picture.
 */
export function useGradientId(): (name: string) => string {
  const picture = useId().replace(/\W/g, '');
  return (name) => `${name}${picture}`;
}
