import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { getCurrentRoute, isTabScreen, navigateTo } from '@/navigation/navigationRef';
import { isProdMode } from '@/services/constants/flags';
import { queryClient } from '@/services/query/queryClient';
import { removeInactiveQueries } from '@/services/query/refetchStaleQueries';

export interface RoutesByName {
  /** Opens a route or a tab when nothing blocks the screens, like a link. */
  open: (name: string, params?: object) => Promise<void>;
  getCurrentName: () => string | undefined;
  /** Resets the query cache: "inactive" for screens that open later, "all" also refetches for the open ones. */
  clearQueries: (type: 'inactive' | 'all') => void;
}

const navigate = navigateTo as (name: string, params?: object) => void;

const routesByName: RoutesByName = {
  open: (name, params) =>
    navigateWhenUnblocked(() =>
      isTabScreen(name) ? navigate('Tabs', { screen: name }) : navigate(name, params),
    ),
  getCurrentName: () => getCurrentRoute()?.name,
  clearQueries: (type) => {
    removeInactiveQueries(queryClient);
    if (type === 'all') void queryClient.resetQueries({ type: 'active' });
  },
};

/**
 * Sets the global `appRoutes` for tests and the developer console, except in a release. It is no link, because any
 * other app on the phone could send one.
 */
export function offerRoutesByName(): void {
  if (!isProdMode) Object.assign(globalThis, { appRoutes: routesByName });
}
