import { Children, type ReactNode } from 'react';

import { DrawingBoundary } from './DrawingBoundary';

/** Parts of a page, or rows that are no list's: one that cannot be drawn is missing, and the others stay. */
export const Sections = ({ children }: { children: ReactNode }) =>
  Children.map(children, (section) => section && <DrawingBoundary>{section}</DrawingBoundary>);
