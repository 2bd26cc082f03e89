import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { DealersRouteParams } from './routeParams';

export const dealersRoutes: RouteTable<DealersRouteParams> = {
  DealersMap: { screen: UnbuiltScreen, options: { gestureEnabled: false } },
  DealerDetails: { screen: UnbuiltScreen },
  DealerConfirmOnboarding: { screen: UnbuiltScreen },
  GarageDealerInfo: { screen: UnbuiltScreen },
  DealerPromo: { screen: UnbuiltScreen },
};
