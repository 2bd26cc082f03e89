import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { ServiceRouteParams } from './routeParams';

export const serviceRoutes: RouteTable<ServiceRouteParams> = {
  ManualModelPicker: {
    screen: lazyScreen(async () => (await import('./screens/ManualModelPicker')).ManualModelPickerScreen),
  },
  ManualDetail: {
    screen: lazyScreen(async () => (await import('./screens/ManualDetail')).ManualDetailScreen),
  },
  ManualSearchSection: {
    screen: lazyScreen(async () => (await import('./screens/ManualSearchSection')).ManualSearchSectionScreen),
  },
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
  ServiceVehicleIndicators: {
    screen: lazyScreen(
      async () => (await import('./screens/ServiceVehicleIndicators')).ServiceVehicleIndicators,
    ),
  },
  TopDealers: { screen: lazyScreen(async () => (await import('./screens/TopDealers')).TopDealers) },
};
