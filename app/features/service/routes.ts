import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { ServiceRouteParams } from './routeParams';

export const serviceRoutes: RouteTable<ServiceRouteParams> = {
  ManualModelPicker: { screen: UnbuiltScreen },
  ManualDetail: { screen: UnbuiltScreen },
  ManualSearchSection: { screen: UnbuiltScreen },
  CarConcierge: { screen: lazyScreen(async () => (await import('./screens/CarConcierge')).CarConcierge) },
  RoadAssistance: {
    screen: lazyScreen(async () => (await import('./screens/RoadAssistanceScreen')).RoadAssistanceScreen),
  },
  VidodCardsActivation: {
    screen: lazyScreen(
      async () => (await import('./screens/VidodCardsActivationScreen')).VidodCardsActivationScreen,
    ),
  },
  RoadAssistanceForm: {
    screen: lazyScreen(
      async () => (await import('./screens/RoadAssistanceFormScreen')).RoadAssistanceFormScreen,
    ),
  },
  ServiceMenu: { screen: lazyScreen(async () => (await import('./screens/ServiceMenu')).ServiceMenu) },
  ServiceArvelWarranty: {
    screen: lazyScreen(async () => (await import('./screens/ServiceArvelWarranty')).ServiceArvelWarranty),
  },
  ServiceRoadsideAssistance: {
    screen: lazyScreen(
      async () => (await import('./screens/ServiceRoadsideAssistanceScreen')).ServiceRoadsideAssistanceScreen,
    ),
  },
  ServiceVehicleIndicators: { screen: UnbuiltScreen },
  TopDealers: { screen: lazyScreen(async () => (await import('./screens/TopDealers')).TopDealers) },
};
