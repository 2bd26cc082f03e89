/** A way to deliver to a city: to a pickup point ("pvz") or to the door. */
export interface ShopDeliveryResponse {
  id: string | number;
  name: string;
  deliveryType: 'pvz' | 'courier';
}

export interface ShopPaymentResponse {
  id: string | number;
  name: string;
  actionFile?: string;
}

export interface ShopPickupPointResponse {
  id: string;
  address: string;
  /** Numbers or their texts. */
  coords?: { latitude: string | number | null; longitude: string | number | null } | null;
  /** May hold several numbers, separated by commas or points. */
  tel?: string;
  code?: string;
  /** Opening hours. */
  schedule?: string;
  /** Delivery period. */
  transit?: string;
}

export interface CalculationDeliveryDto {
  delivery: {
    deliveryId: string | number;
    address: string;
    /** Of the chosen pickup point. */
    id?: string;
  };
  city: string;
  /** Of a guest. */
  cartId?: string;
}

export interface ShopCalculationDeliveryResponse {
  /** The cost; free when absent. */
  value?: number;
  /** Delivery period. */
  transit?: string;
}

export interface ShopPromoCodeResponse {
  /** What an order sends as `promoCode`. */
  coupon: string;
  /** In percent. */
  discountValue: number;
  /** Ids of the reduced products, here as numbers; the whole cart when empty or absent. */
  discountProducts?: number[];
}
