import type { ShopPaymentResponse, ShopPromoCodeResponse } from '@/api/shop/deliveryRecords';
import type {
  OrderCancelDto,
  OrderRefundDto,
  ShopOrderFeedbackCreateDto,
  ShopOrderResponse,
} from '@/api/shop/orderRecords';

export interface ShopOrder extends ShopOrderResponse {
  /** Null for a guest. */
  userId: string | null;
  createdAt: string;
  /** Set by the first request for a payment link. */
  paymentUrl?: string;
  application?: OrderCancelDto | OrderRefundDto;
  review?: ShopOrderFeedbackCreateDto;
}

export const FIRST_ORDER_NUMBER = 52_001;

/** The same in all cities. */
export const shopPayments: ShopPaymentResponse[] = [{ id: 8, name: 'Картой онлайн', actionFile: 'card' }];

const promoCodes: ShopPromoCodeResponse[] = [
  { coupon: 'SALE10', discountValue: 10 },
  { coupon: 'SHIRT25', discountValue: 25, discountProducts: [1001, 1011, 1021] },
  { coupon: 'ROOF15', discountValue: 15, discountProducts: [1007, 1017, 1027] },
];

/** Ignores letter case. */
export const findPromoCode = (text: string | null | undefined) =>
  promoCodes.find(({ coupon }) => coupon === text?.toUpperCase());
