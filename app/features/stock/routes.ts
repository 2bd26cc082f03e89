import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { StockRouteParams } from './routeParams';

export const stockRoutes: RouteTable<StockRouteParams> = {
  StockListModels: {
    screen: lazyScreen(async () => (await import('./screens/StockListModels')).StockListModels),
    isClosedWithStock: true,
  },
  StockListCars: {
    screen: lazyScreen(async () => (await import('./screens/StockListCars')).StockListCars),
    isClosedWithStock: true,
  },
  StockCarDetail: {
    screen: lazyScreen(async () => (await import('./screens/StockCarDetail')).StockCarDetail),
    isClosedWithStock: true,
  },
  StockFilters: {
    screen: lazyScreen(async () => (await import('./screens/StockFiltersScreen')).StockFiltersScreen),
    isClosedWithStock: true,
  },
  Checkout: {
    screen: lazyScreen(async () => (await import('./screens/Checkout')).Checkout),
    isClosedWithStock: true,
  },
  CheckoutPrepay: {
    screen: lazyScreen(async () => (await import('./screens/CheckoutPrepay')).CheckoutPrepay),
  },
  CheckoutPaymentView: {
    screen: lazyScreen(async () => (await import('./screens/CheckoutPaymentView')).CheckoutPaymentView),
    isModal: true,
  },
  StockRequestSpecialOffer: {
    screen: lazyScreen(
      async () => (await import('./screens/StockRequestSpecialOffer')).StockRequestSpecialOffer,
    ),
    isModal: true,
  },
  StockCarShare: {
    screen: lazyScreen(async () => (await import('./screens/StockCarShare')).StockCarShare),
    isModal: true,
  },
  ScheduleTestdrive: {
    screen: lazyScreen(async () => (await import('./screens/ScheduleTestdrive')).ScheduleTestdrive),
  },
  OrderCall: { screen: lazyScreen(async () => (await import('./screens/OrderCall')).OrderCall) },
  BookingCarsList: {
    screen: lazyScreen(async () => (await import('./screens/BookingCarsList')).BookingCarsList),
    needsAccount: true,
  },
};
