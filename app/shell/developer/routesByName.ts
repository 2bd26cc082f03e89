import { navigateFromOutside } from '@/navigation/navigateFromOutside';
import { getCurrentRoute, isTabScreen, navigateTo } from '@/navigation/navigationRef';
import { isProdMode } from '@/services/constants/flags';
import { queryClient } from '@/services/query/queryClient';
import { forgetUnusedAnswers } from '@/services/query/renewAnswers';

export interface RoutesByName {
  /** Opens a route or a tab once the screens are free, as a link would. */
  open: (name: string, params?: object) => Promise<void>;
  getCurrentName: () => string | undefined;
  /** Has the screens ask the backend anew: those that open next, or also those that are there. */
  forgetAnswers: (type: 'inactive' | 'all') => void;
}

const navigate = navigateTo as (name: string, params?: object) => void;

const routesByName: RoutesByName = {
  open: (name, params) =>
    navigateFromOutside(() =>
      isTabScreen(name) ? navigate('Tabs', { screen: name }) : navigate(name, params),
    ),
  getCurrentName: () => getCurrentRoute()?.name,
  forgetAnswers: (type) => {
    forgetUnusedAnswers(queryClient);
    if (type === 'all') void queryClient.resetQueries({ type: 'active' });
  },
};

/**
 * Gives tests and a developer's console `appRoutes`; no release has it. It is no link, as any other app on the
 * phone could send one.
 */
export function offerRoutesByName(): void {
  if (!isProdMode) Object.assign(globalThis, { appRoutes: routesByName });
}
