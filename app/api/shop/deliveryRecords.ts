/** A delivery method in a city: to a pickup point ("pvz") or by courier. */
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
  /** Numbers, also as strings. */
  coords?: { latitude: string | number | null; longitude: string | number | null } | null;
  /** May contain several numbers, separated by commas or points. */
  tel?: string;
  code?: string;
  schedule?: string;
  /** Delivery time. */
  transit?: string;
}

export interface CalculationDeliveryDto {
  delivery: {
    deliveryId: string | number;
    address: string;
    /** Id of the selected pickup point. */
    id?: string;
  };
  city: string;
  /** Only for a guest. */
  cartId?: string;
}

export interface ShopCalculationDeliveryResponse {
  /** The price. Without it, delivery is free. */
  value?: number;
  /** Delivery time. */
  transit?: string;
}

export interface ShopPromoCodeResponse {
  /** Send it as `promoCode` in an order. */
  coupon: string;
  /** Per cent. */
  discountValue: number;
  /** Ids of the reduced products, here as numbers. If missing or empty, the whole cart is reduced. */
  discountProducts?: number[];
}
