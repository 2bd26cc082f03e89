import type { CollectionFilter } from '@/api/client/defineCollectionApi';
import type { BookingRequestForm } from '@/api/payments/MobileApi';
import type { BookingCarDto } from '@/api/shop/BookingCarApi';
import type { RouteId } from '@/navigation/routeId';

export type StockListCarsParams = {
  modelId: string;
  modelSKU?: string;
  /** "ARVEL X12": the brand in upper case and the model's name. */
  title?: string;
  bodyType?: string;
  /** Used instead of the filters that the user has applied. */
  filters?: CollectionFilter;
};

export type StockRouteParams = {
  StockListModels: undefined;
  StockListCars: StockListCarsParams;
  StockCarDetail: { vehicleId: RouteId; title?: string };
  StockFilters: StockListCarsParams & { filterKey?: 'filterCars' };
  Checkout: { vehicleId: RouteId };
  CheckoutPrepay: { data: BookingRequestForm };
  CheckoutPaymentView: {
    url: string;
    vehicleId: RouteId;
    bookingData: Omit<BookingCarDto, 'userInvitingId'>;
  };
  StockRequestSpecialOffer: { vehicleId: RouteId };
  StockCarShare: { vehicleId: RouteId; title?: string; carImage?: string };
  ScheduleTestdrive: { dealerPointId?: RouteId } | undefined;
  OrderCall: { dealerPointId?: RouteId } | undefined;
  BookingCarsList: undefined;
};
