import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { ServiceRouteParams } from './routeParams';

export const serviceRoutes: RouteTable<ServiceRouteParams> = {
  ManualModelPicker: {
    screen: lazyScreen(() => import('./screens/ManualModelPicker'), 'ManualModelPickerScreen'),
  },
  ManualDetail: {
    screen: lazyScreen(() => import('./screens/ManualDetail'), 'ManualDetailScreen'),
  },
  ManualSearchSection: {
    screen: lazyScreen(() => import('./screens/ManualSearchSection'), 'ManualSearchSectionScreen'),
  },
  CarConcierge: { screen: lazyScreen(() => import('./screens/CarConcierge'), 'CarConcierge') },
  RoadAssistance: {
    screen: lazyScreen(() => import('./screens/RoadAssistanceScreen'), 'RoadAssistanceScreen'),
  },
  VidodCardsActivation: {
    screen: lazyScreen(() => import('./screens/VidodCardsActivationScreen'), 'VidodCardsActivationScreen'),
    needsAccount: true,
  },
  RoadAssistanceForm: {
    screen: lazyScreen(() => import('./screens/RoadAssistanceFormScreen'), 'RoadAssistanceFormScreen'),
    needsAccount: true,
  },
  ServiceMenu: { screen: lazyScreen(() => import('./screens/ServiceMenu'), 'ServiceMenu') },
  ServiceArvelWarranty: {
    screen: lazyScreen(() => import('./screens/ServiceArvelWarranty'), 'ServiceArvelWarranty'),
  },
  ServiceRoadsideAssistance: {
    screen: lazyScreen(
      () => import('./screens/ServiceRoadsideAssistanceScreen'),
      'ServiceRoadsideAssistanceScreen',
    ),
  },
  ServiceVehicleIndicators: {
    screen: lazyScreen(() => import('./screens/ServiceVehicleIndicators'), 'ServiceVehicleIndicators'),
  },
  TopDealers: { screen: lazyScreen(() => import('./screens/TopDealers'), 'TopDealers') },
};
