import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { DealersRouteParams } from './routeParams';

export const dealersRoutes: RouteTable<DealersRouteParams> = {
  DealersMap: {
    screen: lazyScreen(() => import('./screens/DealersMap'), 'DealersMapScreen'),
    // The map takes horizontal drags for itself.
    options: { gestureEnabled: false },
  },
  DealerDetails: {
    screen: lazyScreen(() => import('./screens/DealerDetails'), 'DealerDetailsScreen'),
  },
  DealerConfirmOnboarding: {
    screen: lazyScreen(() => import('./screens/DealerConfirmOnboarding'), 'DealerConfirmOnboarding'),
    needsAccount: true,
  },
  GarageDealerInfo: {
    screen: lazyScreen(() => import('./screens/GarageDealerInfo'), 'GarageDealerInfo'),
  },
  DealerPromo: { screen: lazyScreen(() => import('./screens/DealerPromo'), 'DealerPromoScreen') },
};
