import type { RouteId } from '@/navigation/routeId';

export type ServiceRouteParams = {
  ManualModelPicker: { modelId?: RouteId } | undefined;
  ManualDetail: { manualId: RouteId; sectionId: RouteId; searchedIndex?: number };
  ManualSearchSection: { modelId: RouteId };
  CarConcierge: undefined;
  RoadAssistance: { carId: RouteId; brand?: number; vin?: string; search?: string };
  VidodCardsActivation: { isAll: boolean; vinList: string[] };
  RoadAssistanceForm: { carId: RouteId; brand?: number; vin?: string; search?: string; isRenew?: boolean };
  ServiceMenu: undefined;
  ServiceArvelWarranty: undefined;
  ServiceRoadsideAssistance: undefined;
  ServiceVehicleIndicators: undefined;
  TopDealers: undefined;
};
