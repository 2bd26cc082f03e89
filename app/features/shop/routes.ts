import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { ShopRouteParams } from './routeParams';

export const ShopTab = lazyScreen(() => import('./screens/ShopMainScreen'), 'ShopMainScreen');

export const shopRoutes: RouteTable<ShopRouteParams> = {
  ShopOrderRecipientConfig: {
    screen: lazyScreen(() => import('./screens/ShopOrderRecipientConfig'), 'ShopOrderRecipientConfig'),
    isModal: true,
  },
  ShopOrderBonusesConfig: {
    screen: lazyScreen(() => import('./screens/ShopOrderBonusesConfig'), 'ShopOrderBonusesConfig'),
    isModal: true,
  },
  ShopOrderPaymentMethodConfig: {
    screen: lazyScreen(
      () => import('./screens/ShopOrderPaymentMethodConfig'),
      'ShopOrderPaymentMethodConfig',
    ),
    isModal: true,
  },
  ShopOrderReturnCancel: {
    screen: lazyScreen(() => import('./screens/ShopOrderReturnCancel'), 'ShopOrderReturnCancel'),
    isModal: true,
  },
  ShopOrderReview: {
    screen: lazyScreen(() => import('./screens/ShopOrderReview'), 'ShopOrderReviewScreen'),
    isModal: true,
    needsAccount: true,
  },
  ShopPaymentView: {
    screen: lazyScreen(() => import('./screens/ShopPaymentView'), 'ShopPaymentView'),
    isModal: true,
  },
  ProductsList: { screen: lazyScreen(() => import('./screens/ProductsList'), 'ProductsList') },
  ProductDetails: {
    screen: lazyScreen(() => import('./screens/ProductDetails'), 'ProductDetails'),
  },
  ShopCart: { screen: lazyScreen(() => import('./screens/ShopCart'), 'ShopCart') },
  ProductFilters: {
    screen: lazyScreen(() => import('./screens/ProductFilters'), 'ProductFilters'),
  },
  ShopCreateOrder: {
    screen: lazyScreen(() => import('./screens/ShopCreateOrder'), 'ShopCreateOrder'),
  },
  ShopOrderTargetConfig: {
    screen: lazyScreen(() => import('./screens/ShopOrderTargetConfig'), 'ShopOrderTargetConfig'),
  },
  ShopOrderUserAddress: {
    screen: lazyScreen(() => import('./screens/ShopOrderUserAddress'), 'ShopOrderUserAddress'),
  },
  MyOrders: { screen: lazyScreen(() => import('./screens/MyOrders'), 'MyOrders') },
  CarStickerOrders: {
    screen: lazyScreen(() => import('./screens/CarStickersOrders'), 'CarStickersOrders'),
    needsAccount: true,
  },
  ShopOrderDetails: {
    screen: lazyScreen(() => import('./screens/ShopOrderDetails'), 'ShopOrderDetails'),
  },
  ShopDealerInfo: {
    screen: lazyScreen(() => import('./screens/ShopDealerInfo'), 'ShopDealerInfo'),
  },
  ShopOrderDeliveryMethod: {
    screen: lazyScreen(() => import('./screens/ShopOrderDeliveryMethod'), 'ShopOrderDeliveryMethod'),
  },
};
