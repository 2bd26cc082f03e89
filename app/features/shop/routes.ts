import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { ShopRouteParams } from './routeParams';

export const ShopTab = lazyScreen(async () => (await import('./screens/ShopMainScreen')).ShopMainScreen);

export const shopRoutes: RouteTable<ShopRouteParams> = {
  ShopOrderRecipientConfig: {
    screen: lazyScreen(
      async () => (await import('./screens/ShopOrderRecipientConfig')).ShopOrderRecipientConfig,
    ),
    isModal: true,
  },
  ShopOrderBonusesConfig: {
    screen: lazyScreen(async () => (await import('./screens/ShopOrderBonusesConfig')).ShopOrderBonusesConfig),
    isModal: true,
  },
  ShopOrderPaymentMethodConfig: {
    screen: lazyScreen(
      async () => (await import('./screens/ShopOrderPaymentMethodConfig')).ShopOrderPaymentMethodConfig,
    ),
    isModal: true,
  },
  ShopOrderReturnCancel: {
    screen: lazyScreen(async () => (await import('./screens/ShopOrderReturnCancel')).ShopOrderReturnCancel),
    isModal: true,
  },
  ShopOrderReview: {
    screen: lazyScreen(async () => (await import('./screens/ShopOrderReview')).ShopOrderReviewScreen),
    isModal: true,
    needsAccount: true,
  },
  ShopPaymentView: {
    screen: lazyScreen(async () => (await import('./screens/ShopPaymentView')).ShopPaymentView),
    isModal: true,
  },
  ProductsList: { screen: lazyScreen(async () => (await import('./screens/ProductsList')).ProductsList) },
  ProductDetails: {
    screen: lazyScreen(async () => (await import('./screens/ProductDetails')).ProductDetails),
  },
  ShopCart: { screen: lazyScreen(async () => (await import('./screens/ShopCart')).ShopCart) },
  ProductFilters: {
    screen: lazyScreen(async () => (await import('./screens/ProductFilters')).ProductFilters),
  },
  ShopCreateOrder: {
    screen: lazyScreen(async () => (await import('./screens/ShopCreateOrder')).ShopCreateOrder),
  },
  ShopOrderTargetConfig: {
    screen: lazyScreen(async () => (await import('./screens/ShopOrderTargetConfig')).ShopOrderTargetConfig),
  },
  ShopOrderUserAddress: {
    screen: lazyScreen(async () => (await import('./screens/ShopOrderUserAddress')).ShopOrderUserAddress),
  },
  MyOrders: { screen: lazyScreen(async () => (await import('./screens/MyOrders')).MyOrders) },
  CarStickerOrders: {
    screen: lazyScreen(async () => (await import('./screens/CarStickersOrders')).CarStickersOrders),
    needsAccount: true,
  },
  ShopOrderDetails: {
    screen: lazyScreen(async () => (await import('./screens/ShopOrderDetails')).ShopOrderDetails),
  },
  ShopDealerInfo: {
    screen: lazyScreen(async () => (await import('./screens/ShopDealerInfo')).ShopDealerInfo),
  },
  ShopOrderDeliveryMethod: {
    screen: lazyScreen(
      async () => (await import('./screens/ShopOrderDeliveryMethod')).ShopOrderDeliveryMethod,
    ),
  },
};
