import type { ReactNode } from 'react';

import { DrawingBoundary } from '@/ui/kit/boundaries/DrawingBoundary';

import { ScreenLoadFailure } from './ScreenLoadFailure';

/** A screen that fails to render shows an error with a back button; all other screens keep working. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <DrawingBoundary renderFailure={(trouble) => <ScreenLoadFailure {...trouble} />}>
    {children}
  </DrawingBoundary>
);
