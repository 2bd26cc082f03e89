import type { CollectionItem } from '@/api/client/responses';
import type { StockNamedRecord } from '@/api/stock/vehicleRecords';
import type { RouteId } from '@/navigation/routeId';

export type ShopRouteParams = {
  ShopOrderRecipientConfig: undefined;
  ShopOrderBonusesConfig: undefined;
  ShopOrderPaymentMethodConfig: undefined;
  ShopOrderReturnCancel: { id: RouteId; type: 'return' | 'cancel' };
  ShopOrderReview: { id: RouteId };
  ShopPaymentView: { url: string; tracking?: object };
  ProductsList:
    | { title?: string; filters?: object; mode?: string; isAutoSearchFocus?: boolean; categoryId?: RouteId }
    | undefined;
  ProductDetails: { productId: RouteId };
  ShopCart: undefined;
  ProductFilters: { filters?: object; mode?: string } | undefined;
  ShopCreateOrder: undefined;
  ShopOrderTargetConfig: { target?: object } | undefined;
  ShopOrderUserAddress: undefined;
  MyOrders: undefined;
  CarStickerOrders: undefined;
  ShopOrderDetails: { id: RouteId };
  ShopDealerInfo: { id: RouteId; name: string; address: string; brand: CollectionItem<StockNamedRecord> };
  ShopOrderDeliveryMethod: undefined;
};
