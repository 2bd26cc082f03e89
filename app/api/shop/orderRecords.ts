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
  /** Of a guest; a signed-in user has one cart. */
  cartId?: string;
  /** Points to spend. */
  bonuses: number;
  city: string;
  /** An order of certificates alone needs none. */
  delivery?: ShopDeliveryResponse & { price?: number };
  payment: ShopPaymentResponse;
  contactWay: ShopOrderCreateDtoContactWayEnum;
  email?: string;
  firstName: string;
  lastName: string;
  middleName: string;
  phone: string;
  /** The chosen pickup point, or the courier's address alone. */
  deliveryPoint: Partial<ShopPickupPointResponse> & { address: string };
  /** The `coupon` of a checked promo code. */
  promoCode?: string;
}

/** Arrives with status 200 also when the order was refused. */
export interface ShopOrderCreateResponse {
  type: ShopOrderCreateResponseTypeEnum;
  errors?: ShopCartCheckResponse[];
  /** Address of the payment page. */
  value?: string;
  /** Of the new order. */
  id?: string;
}

interface OrderSummary {
  id: string;
  /** The number that users see. */
  zivivirId: string;
  /** The total to pay. */
  paymentAmount: number;
  /** The order has a review. */
  isSendFeedback: boolean;
}

/** An order in the list of orders. */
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
  /** Of the goods. */
  totalPrice: number;
  promoName?: string;
  /** Discount in percent. */
  promoValue?: number;
  /** Points spent. */
  bonuses?: number;
}

export interface ShopOrderProductResponse {
  /** Of the product. */
  id: string;
  type: ShopOrderProductResponseTypeEnum;
  /** Pieces ordered. */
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
  /** Scores go up to 5. */
  items: { productId: string; value: number }[];
}
