import { Children, type ReactNode } from 'react';

import { DrawingBoundary } from './DrawingBoundary';

/**
 * Parts of a page, or rows outside of a list: each has an error boundary, so one that fails to render is left out and
 * the others stay.
 */
export const Sections = ({ children }: { children: ReactNode }) =>
  Children.map(children, (section) => section && <DrawingBoundary>{section}</DrawingBoundary>);
