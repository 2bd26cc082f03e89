import { Children, type ReactNode } from 'react';

import { DrawingBoundary } from './DrawingBoundary';

/** Parts of a page that have nothing to do with each other: one that cannot be drawn is missing alone. */
export const Sections = ({ children }: { children: ReactNode }) =>
  Children.map(children, (section) => section && <DrawingBoundary>{section}</DrawingBoundary>);
