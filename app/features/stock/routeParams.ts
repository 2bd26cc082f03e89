import type { RouteId } from '@/navigation/routeId';

export type StockRouteParams = {
  StockListModels: undefined;
  StockListCars: {
    modelId?: RouteId;
    modelSKU?: string;
    title?: string;
    bodyType?: string;
    filters?: object;
  };
  StockCarDetail: { vehicleId: RouteId; title?: string };
  StockFilters: {
    filterKey?: string;
    modelId?: RouteId;
    modelSKU?: string;
    title?: string;
    bodyType?: string;
    filters?: object;
  };
  Checkout: { vehicleId: RouteId };
  CheckoutPrepay: { data: object };
  CheckoutPaymentView: { url: string; vehicleId: RouteId; bookingData: object };
  StockRequestSpecialOffer: { vehicleId: RouteId };
  StockCarShare: { vehicleId: RouteId; title?: string; carImage?: string };
  ScheduleTestdrive: { dealerPointId?: RouteId } | undefined;
  OrderCall: { dealerPointId?: RouteId } | undefined;
  BookingCarsList: undefined;
};
