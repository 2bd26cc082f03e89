import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { DealersRouteParams } from './routeParams';

export const dealersRoutes: RouteTable<DealersRouteParams> = {
  DealersMap: {
    screen: lazyScreen(async () => (await import('./screens/DealersMap')).DealersMapScreen),
    // The map takes horizontal drags for itself.
    options: { gestureEnabled: false },
  },
  DealerDetails: {
    screen: lazyScreen(async () => (await import('./screens/DealerDetails')).DealerDetailsScreen),
  },
  DealerConfirmOnboarding: {
    screen: lazyScreen(
      async () => (await import('./screens/DealerConfirmOnboarding')).DealerConfirmOnboarding,
    ),
  },
  GarageDealerInfo: {
    screen: lazyScreen(async () => (await import('./screens/GarageDealerInfo')).GarageDealerInfo),
  },
  DealerPromo: { screen: lazyScreen(async () => (await import('./screens/DealerPromo')).DealerPromoScreen) },
};
