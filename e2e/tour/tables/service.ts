import type { ServiceRouteParams } from '@/features/service/routeParams';

import type { TourTable } from '../stop';

export const serviceTour: TourTable<ServiceRouteParams> = {
  ManualModelPicker: 'unbuilt',
  ManualDetail: 'unbuilt',
  ManualSearchSection: 'unbuilt',
  CarConcierge: 'unbuilt',
  RoadAssistance: 'unbuilt',
  VidodCardsActivation: 'unbuilt',
  RoadAssistanceForm: 'unbuilt',
  ServiceMenu: 'unbuilt',
  ServiceArvelWarranty: 'unbuilt',
  ServiceRoadsideAssistance: 'unbuilt',
  ServiceVehicleIndicators: 'unbuilt',
  TopDealers: 'unbuilt',
};
