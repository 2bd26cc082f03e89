import type { InitialState, NavigationState, PartialState } from '@react-navigation/native';

import { getTokenClaims } from '@/services/auth/tokens/tokenClaims';
import { aLogger } from '@/services/logger/aLogger';

import { isTabScreen, navigationRef } from './navigationRef';
import type { MixingRoute, PersistNavigation } from './useNavigationPersistence';

type Saved = { state: InitialState; userId: string | undefined };

const firstTab: InitialState = {
  index: 0,
  routes: [{ name: 'Tabs', state: { index: 0, routes: [{ name: 'News' }] } }],
};

const toRootRoute = ({ name, params }: MixingRoute) =>
  isTabScreen(name) ? { name: 'Tabs', params: { screen: name, params } } : { name, params };

/** Removes the introduction, which is for guests. A link may have opened the saved screens above it. */
function withoutIntroduction(state: InitialState): InitialState {
  const routes = state.routes.filter(({ name }) => name !== 'Onboarding') as typeof state.routes;
  return { ...state, routes, index: routes.length - 1 };
}

const currentUserId = () => getTokenClaims()?.sub;

/**
 * Stores the open screens, in memory only, to restore them after the lock or a sign-in. Only the same user gets them
 * back; those of a guest are restored for the user who signs in next.
 */
export function createSavedNavigationState(): PersistNavigation {
  let slot: Saved | undefined;

  const take = (): InitialState | undefined => {
    const saved = slot;
    slot = undefined;
    if (!saved || saved.userId === currentUserId()) return saved?.state;
    return saved.userId === undefined ? withoutIntroduction(saved.state) : undefined;
  };

  const reset = (state: InitialState) =>
    navigationRef.resetRoot(state as NavigationState | PartialState<NavigationState>);

  return {
    saveNavigationState: async (options) => {
      try {
        if (!navigationRef.isReady()) return;
        const { mixingRoutes } = options ?? {};
        const state = mixingRoutes
          ? { routes: mixingRoutes.map(toRootRoute) }
          : (navigationRef.getRootState() as InitialState);
        slot = { state, userId: currentUserId() };
      } catch (failure) {
        aLogger.warn(failure, 'Warning: error on navigation state save');
      }
    },
    restoreState: () => {
      setTimeout(() => reset(take() ?? firstTab), 0);
    },
    restoreStateIfExists: () => {
      const state = take();
      if (state) reset(state);
      return state !== undefined;
    },
  };
}
