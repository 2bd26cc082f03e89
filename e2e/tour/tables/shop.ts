import type { ShopRouteParams } from '@/features/shop/routeParams';
import type { TabRouteParams } from '@/navigation/routeParams';

import type { TourTable } from '../stop';

export const shopTour: TourTable<ShopRouteParams & Pick<TabRouteParams, 'Shop'>> = {
  Shop: 'unbuilt',
  ShopOrderRecipientConfig: 'unbuilt',
  ShopOrderBonusesConfig: 'unbuilt',
  ShopOrderPaymentMethodConfig: 'unbuilt',
  ShopOrderReturnCancel: 'unbuilt',
  ShopOrderReview: 'unbuilt',
  ShopPaymentView: 'unbuilt',
  ProductsList: 'unbuilt',
  ProductDetails: 'unbuilt',
  ShopCart: 'unbuilt',
  ProductFilters: 'unbuilt',
  ShopCreateOrder: 'unbuilt',
  ShopOrderTargetConfig: 'unbuilt',
  ShopOrderUserAddress: 'unbuilt',
  MyOrders: 'unbuilt',
  CarStickerOrders: 'unbuilt',
  ShopOrderDetails: 'unbuilt',
  ShopDealerInfo: {
    params: {
      id: 4201,
      name: 'Север Моторс',
      address: 'улица Ясная 5',
      brand: { id: 'brand-arvel', data: { name: 'Arvel' } },
    },
    shows: 'point4201@example.com',
    isOneScreen: true,
  },
  ShopOrderDeliveryMethod: 'unbuilt',
};
