import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { StockRouteParams } from './routeParams';

export const stockRoutes: RouteTable<StockRouteParams> = {
  StockListModels: {
    screen: lazyScreen(() => import('./screens/StockListModels'), 'StockListModels'),
    isClosedWithStock: true,
  },
  StockListCars: {
    screen: lazyScreen(() => import('./screens/StockListCars'), 'StockListCars'),
    isClosedWithStock: true,
  },
  StockCarDetail: {
    screen: lazyScreen(() => import('./screens/StockCarDetail'), 'StockCarDetail'),
    isClosedWithStock: true,
  },
  StockFilters: {
    screen: lazyScreen(() => import('./screens/StockFiltersScreen'), 'StockFiltersScreen'),
    isClosedWithStock: true,
  },
  Checkout: {
    screen: lazyScreen(() => import('./screens/Checkout'), 'Checkout'),
    isClosedWithStock: true,
  },
  CheckoutPrepay: {
    screen: lazyScreen(() => import('./screens/CheckoutPrepay'), 'CheckoutPrepay'),
  },
  CheckoutPaymentView: {
    screen: lazyScreen(() => import('./screens/CheckoutPaymentView'), 'CheckoutPaymentView'),
    isModal: true,
  },
  StockRequestSpecialOffer: {
    screen: lazyScreen(() => import('./screens/StockRequestSpecialOffer'), 'StockRequestSpecialOffer'),
    isModal: true,
  },
  StockCarShare: {
    screen: lazyScreen(() => import('./screens/StockCarShare'), 'StockCarShare'),
    isModal: true,
  },
  ScheduleTestdrive: {
    screen: lazyScreen(() => import('./screens/ScheduleTestdrive'), 'ScheduleTestdrive'),
  },
  OrderCall: { screen: lazyScreen(() => import('./screens/OrderCall'), 'OrderCall') },
  BookingCarsList: {
    screen: lazyScreen(() => import('./screens/BookingCarsList'), 'BookingCarsList'),
    needsAccount: true,
  },
};
