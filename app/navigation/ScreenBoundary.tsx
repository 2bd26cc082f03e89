import type { ReactNode } from 'react';

import { SectionErrorBoundary } from '@/ui/kit/boundaries/SectionErrorBoundary';

import { ScreenLoadFailure } from './ScreenLoadFailure';

/** A screen that fails to render shows an error with a back button; all other screens keep working. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <SectionErrorBoundary renderFailure={(trouble) => <ScreenLoadFailure {...trouble} />}>
    {children}
  </SectionErrorBoundary>
);
