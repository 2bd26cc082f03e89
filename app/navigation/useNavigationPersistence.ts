import { createContext, useContext } from 'react';

import type { AppRouteName, AppRouteParams } from './routeParams';

/** A screen to come back to: a route of the stack or a tab. */
export type MixingRoute = {
  name: AppRouteName;
  params?: AppRouteParams[AppRouteName];
};

export interface PersistNavigation {
  /** Remembers the open screens, or the given ones in their place. Never fails. */
  saveNavigationState: (options?: { mixingRoutes?: MixingRoute[] }) => Promise<void>;
  /** Returns to the remembered screens, else to the first tab. */
  restoreState: () => void;
  /** Returns to the remembered screens; tells whether there were any. */
  restoreStateIfExists: () => boolean;
}

export const PersistNavigationContext = createContext<PersistNavigation>({
  saveNavigationState: () => Promise.resolve(),
  restoreState: () => undefined,
  restoreStateIfExists: () => false,
});

export const useNavigationPersistence = () => useContext(PersistNavigationContext);
