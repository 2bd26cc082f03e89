import type { StockRouteParams } from '@/features/stock/routeParams';

import type { TourTable } from '../stop';

export const stockTour: TourTable<StockRouteParams> = {
  StockListModels: 'unbuilt',
  StockListCars: 'unbuilt',
  StockCarDetail: 'unbuilt',
  StockFilters: 'unbuilt',
  Checkout: 'unbuilt',
  CheckoutPrepay: 'unbuilt',
  CheckoutPaymentView: 'unbuilt',
  StockRequestSpecialOffer: 'unbuilt',
  StockCarShare: 'unbuilt',
  ScheduleTestdrive: 'unbuilt',
  OrderCall: 'unbuilt',
  BookingCarsList: 'unbuilt',
};
