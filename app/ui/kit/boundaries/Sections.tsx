import { Children, type ReactNode } from 'react';

import { SectionErrorBoundary } from './SectionErrorBoundary';

/**
 * Parts of a page, or rows outside of a list: each has an error boundary, so one that fails to render is left out and
 * the others stay.
 */
export const Sections = ({ children }: { children: ReactNode }) =>
  Children.map(children, (section) => section && <SectionErrorBoundary>{section}</SectionErrorBoundary>);
