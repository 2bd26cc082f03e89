import { createContext, useContext } from 'react';

import type { AppRouteName, AppRouteParams } from './routeParams';

/** A route of the stack or a tab. */
export type MixingRoute = {
  name: AppRouteName;
  params?: AppRouteParams[AppRouteName];
};

export interface PersistNavigation {
  /** Saves the open screens, or the given ones instead. Never rejects. */
  saveNavigationState: (options?: { mixingRoutes?: MixingRoute[] }) => Promise<void>;
  /** Restores the saved screens, or opens the first tab. */
  restoreState: () => void;
  /** Restores the saved screens. Returns false when there are none. */
  restoreStateIfExists: () => boolean;
}

export const PersistNavigationContext = createContext<PersistNavigation>({
  saveNavigationState: () => Promise.resolve(),
  restoreState: () => undefined,
  restoreStateIfExists: () => false,
});

export const useNavigationPersistence = () => useContext(PersistNavigationContext);
