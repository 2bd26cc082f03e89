/*
 * Supplies what a checkout needs before the order is created: deliveries, their cost, payment
 * methods, pickup points and the promo code check. The lookups by city take an optional
 * `filterCity`, sent as `filter[city]`. Only the delivery calculation is marked `'secured'`.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

import type {
  CalculationDeliveryDto,
  ShopCalculationDeliveryResponse,
  ShopDeliveryResponse,
  ShopPaymentResponse,
  ShopPickupPointResponse,
  ShopPromoCodeResponse,
} from './deliveryRecords';

/**
 * Deliveries and payments arrive wrapped in an object, but pickup points as a bare array. In the
 * promo check both arguments are strings, so a swapped phone and code would still compile.
 */
export class ShopOrdersInfoApi extends defineApi('ShopOrdersInfoApi', '/shop', {
  shopOrderInfoControllerGetDeliveries: op<[filterCity?: string], { deliveries: ShopDeliveryResponse[] }>(
    'GET',
    '/v1/orders/info/deliveries',
    [query('filter[city]')],
  ),
  shopOrderInfoControllerCalculationDelivery: op<
    [calculationDeliveryDto: CalculationDeliveryDto],
    ShopCalculationDeliveryResponse
  >('POST', '/v1/orders/info/calculation-delivery', [json('calculationDeliveryDto', 'required')], 'secured'),
  shopOrderInfoControllerGetPayments: op<[filterCity?: string], { payments: ShopPaymentResponse[] }>(
    'GET',
    '/v1/orders/info/payments',
    [query('filter[city]')],
  ),
  shopOrderInfoControllerGetPickupPointsCdek: op<[filterCity?: string], ShopPickupPointResponse[]>(
    'GET',
    '/v1/orders/info/pickup-points/cdek',
    [query('filter[city]')],
  ),
  /** `phone` contains only digits. An invalid code is an HTTP error. */
  shopOrderInfoControllerCheckPromoCode: op<[phone: string, promocode: string], ShopPromoCodeResponse>(
    'GET',
    '/v1/orders/info/check-promo',
    [query('phone', 'required', 'secret'), query('promocode', 'required', 'secret')],
  ),
}) {}
