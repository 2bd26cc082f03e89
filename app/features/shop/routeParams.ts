import type { CollectionItem } from '@/api/client/responses';
import type { ShopCatalogFilterBodyDto } from '@/api/shop/catalogRecords';
import type { ShopPickupPointResponse } from '@/api/shop/deliveryRecords';
import type { StockNamedRecord } from '@/api/stock/vehicleRecords';
import type { RouteId } from '@/navigation/routeId';

import type { EcomOrder } from './ecommerce/ecomRecords';
import type { ShopFilterProductsMode } from './filterState/ShopFilterProductsMode';

export type ShopRouteParams = {
  ShopOrderRecipientConfig: undefined;
  ShopOrderBonusesConfig: undefined;
  ShopOrderPaymentMethodConfig: undefined;
  ShopOrderReturnCancel: { id: RouteId; type: 'return' | 'cancel' };
  ShopOrderReview: { id: RouteId };
  ShopPaymentView: { url: string; tracking?: { order?: EcomOrder } };
  ProductsList:
    | {
        title?: string;
        filters?: ShopCatalogFilterBodyDto;
        mode?: ShopFilterProductsMode;
        isAutoSearchFocus?: boolean;
        categoryId?: RouteId;
      }
    | undefined;
  ProductDetails: { productId: RouteId };
  ShopCart: undefined;
  ProductFilters: { filters?: ShopCatalogFilterBodyDto; mode?: ShopFilterProductsMode } | undefined;
  ShopCreateOrder: undefined;
  ShopOrderTargetConfig: { target?: ShopPickupPointResponse } | undefined;
  ShopOrderUserAddress: undefined;
  MyOrders: undefined;
  CarStickerOrders: undefined;
  ShopOrderDetails: { id: RouteId };
  ShopDealerInfo: { id: RouteId; name: string; address: string; brand: CollectionItem<StockNamedRecord> };
  ShopOrderDeliveryMethod: undefined;
};
