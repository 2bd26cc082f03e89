import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { StockRouteParams } from './routeParams';

export const stockRoutes: RouteTable<StockRouteParams> = {
  StockListModels: { screen: UnbuiltScreen, isClosedWithStock: true },
  StockListCars: { screen: UnbuiltScreen, isClosedWithStock: true },
  StockCarDetail: { screen: UnbuiltScreen, isClosedWithStock: true },
  StockFilters: { screen: UnbuiltScreen, isClosedWithStock: true },
  Checkout: { screen: UnbuiltScreen, isClosedWithStock: true },
  CheckoutPrepay: { screen: UnbuiltScreen },
  CheckoutPaymentView: { screen: UnbuiltScreen, isModal: true },
  StockRequestSpecialOffer: { screen: UnbuiltScreen, isModal: true },
  StockCarShare: { screen: UnbuiltScreen, isModal: true },
  ScheduleTestdrive: { screen: UnbuiltScreen },
  OrderCall: { screen: UnbuiltScreen },
  BookingCarsList: { screen: UnbuiltScreen },
};
