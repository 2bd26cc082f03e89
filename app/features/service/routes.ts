import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { ServiceRouteParams } from './routeParams';

export const serviceRoutes: RouteTable<ServiceRouteParams> = {
  ManualModelPicker: { screen: UnbuiltScreen },
  ManualDetail: { screen: UnbuiltScreen },
  ManualSearchSection: { screen: UnbuiltScreen },
  CarConcierge: { screen: UnbuiltScreen },
  RoadAssistance: { screen: UnbuiltScreen },
  VidodCardsActivation: { screen: UnbuiltScreen },
  RoadAssistanceForm: { screen: UnbuiltScreen },
  ServiceMenu: { screen: UnbuiltScreen },
  ServiceArvelWarranty: { screen: UnbuiltScreen },
  ServiceRoadsideAssistance: { screen: UnbuiltScreen },
  ServiceVehicleIndicators: { screen: UnbuiltScreen },
  TopDealers: { screen: UnbuiltScreen },
};
