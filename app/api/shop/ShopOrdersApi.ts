/*
 * Describes the life of a shop order, from creation through listing, payment link and feedback to
 * cancellation or refund. The operations on a single order take its id as the first argument and
 * put it into the path; those that change it add a required body. Setting a status or marking
 * orders as paid has no id in the path, so the body must say what is meant. Every operation is
 * marked `'secured'`.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type {
  OrderCancelDto,
  OrderRefundDto,
  ShopOrderCreateDto,
  ShopOrderCreateResponse,
  ShopOrderFeedbackCreateDto,
  ShopOrderPaymentLinkResponse,
  ShopOrderResponse,
  ShopOrdersResponse,
} from './orderRecords';

/**
 * `{id}` needs no entry in the parameter list, as its argument comes from the path. The empty list
 * must still be written where `'secured'` follows, because that mark is the fourth argument. The
 * bodies for status and payment are open records, so the compiler does not check their fields.
 */
export class ShopOrdersApi extends defineApi('ShopOrdersApi', '/shop', {
  shopOrderControllerCreate: op<[shopOrderCreateDto: ShopOrderCreateDto], ShopOrderCreateResponse>(
    'POST',
    '/v1/orders',
    [json('shopOrderCreateDto', 'required')],
    'secured',
  ),
  shopOrderControllerFindMany: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<ShopOrdersResponse>
  >('GET', '/v1/orders', [query('page[take]'), query('page[skip]')], 'secured'),
  shopOrderControllerGetOrder: op<[id: string], ShopOrderResponse>('GET', '/v1/orders/{id}', [], 'secured'),
  shopOrderControllerGetPaymentLink: op<[id: string], ShopOrderPaymentLinkResponse>(
    'GET',
    '/v1/orders/{id}/payment-link',
    [],
    'secured',
  ),
  shopOrderControllerCancelOrder: op<[id: string, orderCancelDto: OrderCancelDto]>(
    'PATCH',
    '/v1/orders/{id}/cancel',
    [json('orderCancelDto', 'required')],
    'secured',
  ),
  shopOrderControllerRefundOrder: op<[id: string, orderRefundDto: OrderRefundDto]>(
    'PATCH',
    '/v1/orders/{id}/refund',
    [json('orderRefundDto', 'required')],
    'secured',
  ),
  shopOrderControllerSaveFeedback: op<[id: string, shopOrderFeedbackCreateDto: ShopOrderFeedbackCreateDto]>(
    'POST',
    '/v1/orders/{id}/feedback',
    [json('shopOrderFeedbackCreateDto', 'required')],
    'secured',
  ),
  shopOrderControllerAddOrderStatus: op<[updOrderStatusDto: Record<string, unknown>]>(
    'POST',
    '/v1/orders/status',
    [json('updOrderStatusDto', 'required')],
    'secured',
  ),
  shopOrderControllerSetPaid: op<[updOrderPaidDto: Record<string, unknown>]>(
    'POST',
    '/v1/orders/paid',
    [json('updOrderPaidDto', 'required')],
    'secured',
  ),
}) {}
