import type { ReactNode } from 'react';

import { DrawingBoundary } from '@/ui/kit/boundaries/DrawingBoundary';

import { ScreenLoadFailure } from './ScreenLoadFailure';

/** Leaves a way back, and all other screens, when one cannot be drawn. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <DrawingBoundary renderFailure={(trouble) => <ScreenLoadFailure {...trouble} />}>
    {children}
  </DrawingBoundary>
);
