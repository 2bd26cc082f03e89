import { createContext } from 'react';

/**
 * Pictures are decoded at their displayed size to save memory. Components that enlarge them set this to true, which
 * keeps the full resolution.
 */
export const SharpImagesContext = createContext(false);
