import { createContext } from 'react';

/**
 * Pictures are decoded at the size at which they are drawn, which saves memory. Whoever enlarges them
 * afterwards sets this to true around them, and they keep all their pixels.
 */
export const SharpImagesContext = createContext(false);
