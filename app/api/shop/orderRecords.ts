import type { ImageResponse } from '@/api/client/ImageResponse';

import type { ShopCartCheckResponse } from './cartRecords';
import type { ShopDeliveryResponse, ShopPaymentResponse, ShopPickupPointResponse } from './deliveryRecords';
import type {
  ShopOrderCreateDtoContactWayEnum,
  ShopOrderCreateResponseTypeEnum,
  ShopOrderProductItemResponseTypeEnum,
  ShopOrderProductResponseTypeEnum,
  ShopOrderResponseContactWayEnum,
  ShopOrderResponseStatusEnum,
  ShopOrdersResponseStatusEnum,
} from './enumerations';

export interface ShopOrderCreateDto {
  /** Only for a guest: a signed-in user has only one cart. */
  cartId?: string;
  /** Bonus points to spend. */
  bonuses: number;
  city: string;
  /** Not needed if the order contains only certificates. */
  delivery?: ShopDeliveryResponse & { price?: number };
  payment: ShopPaymentResponse;
  contactWay: ShopOrderCreateDtoContactWayEnum;
  email?: string;
  firstName: string;
  lastName: string;
  middleName: string;
  phone: string;
  /** The selected pickup point. For a courier, only the address. */
  deliveryPoint: Partial<ShopPickupPointResponse> & { address: string };
  /** `coupon` of a valid promo code. */
  promoCode?: string;
}

/** Status 200 can be an error: see `type`. */
export interface ShopOrderCreateResponse {
  type: ShopOrderCreateResponseTypeEnum;
  errors?: ShopCartCheckResponse[];
  /** URL of the payment page. */
  value?: string;
  /** Id of the new order. */
  id?: string;
}

interface OrderSummary {
  id: string;
  /** The order number that users see. */
  zivivirId: string;
  paymentAmount: number;
  /** Whether the user has reviewed the order. */
  isSendFeedback: boolean;
}

export interface ShopOrdersResponse extends OrderSummary {
  status: ShopOrdersResponseStatusEnum;
  createdAt: string;
}

export interface ShopOrderResponse extends OrderSummary {
  status: ShopOrderResponseStatusEnum;
  contactWay: ShopOrderResponseContactWayEnum;
  lastName: string;
  firstName: string;
  middleName?: string;
  phone: string;
  email?: string;
  items: ShopOrderProductResponse[];
  delivery?: { id?: string | number; name?: string; type?: ShopDeliveryResponse['deliveryType'] };
  deliveryPoint?: { address?: string; transit?: string };
  city?: string;
  payment?: { id: string | number; name: string };
  /** Price of the products, without delivery. */
  totalPrice: number;
  promoName?: string;
  /** Discount in per cent. */
  promoValue?: number;
  /** Bonus points spent. */
  bonuses?: number;
}

export interface ShopOrderProductResponse {
  /** Product id. */
  id: string;
  type: ShopOrderProductResponseTypeEnum;
  quantity: number;
  price: number;
  product: ShopOrderProductItemResponse;
}

export interface ShopOrderProductItemResponse {
  name: string;
  mainPhoto?: ImageResponse;
  type: ShopOrderProductItemResponseTypeEnum;
}

export interface ShopOrderPaymentLinkResponse {
  payload: { link: string };
}

export interface OrderCancelDto {
  reason: string;
  comment?: string;
}

export interface OrderRefundDto {
  reason: string;
  comment: string;
  /** Ids of uploaded photos. */
  images: string[];
}

export interface ShopOrderFeedbackCreateDto {
  comment: string;
  /** Ratings from 1 to 5. */
  items: { productId: string; value: number }[];
}
