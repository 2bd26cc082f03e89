/*
 * Binds the dealer routes to their screens, with parameters typed by DealersRouteParams. Each
 * screen is named by a dynamic import in a callback and by the name of its export, so renaming an
 * exported screen means changing the string here too.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { DealersRouteParams } from './routeParams';

export const dealersRoutes: RouteTable<DealersRouteParams> = {
  DealersMap: {
    screen: lazyScreen(() => import('./screens/DealersMap'), 'DealersMapScreen'),
    // Disabled, because the user moves the map with the same gesture.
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
