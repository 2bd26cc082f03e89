import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { ShopRouteParams } from './routeParams';

export const shopRoutes: RouteTable<ShopRouteParams> = {
  ShopOrderRecipientConfig: { screen: UnbuiltScreen, isModal: true },
  ShopOrderBonusesConfig: { screen: UnbuiltScreen, isModal: true },
  ShopOrderPaymentMethodConfig: { screen: UnbuiltScreen, isModal: true },
  ShopOrderReturnCancel: { screen: UnbuiltScreen, isModal: true },
  ShopOrderReview: { screen: UnbuiltScreen, isModal: true },
  ShopPaymentView: { screen: UnbuiltScreen, isModal: true },
  ProductsList: { screen: UnbuiltScreen },
  ProductDetails: { screen: UnbuiltScreen },
  ShopCart: { screen: UnbuiltScreen },
  ProductFilters: { screen: UnbuiltScreen },
  ShopCreateOrder: { screen: UnbuiltScreen },
  ShopOrderTargetConfig: { screen: UnbuiltScreen },
  ShopOrderUserAddress: { screen: UnbuiltScreen },
  MyOrders: { screen: UnbuiltScreen },
  CarStickerOrders: { screen: UnbuiltScreen },
  ShopOrderDetails: { screen: UnbuiltScreen },
  ShopDealerInfo: {
    screen: lazyScreen(async () => (await import('./screens/ShopDealerInfo')).ShopDealerInfo),
  },
  ShopOrderDeliveryMethod: { screen: UnbuiltScreen },
};
