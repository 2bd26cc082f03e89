/*
 * Lets users see their shop orders, pay for them, cancel or return them, and leave feedback. Each
 * handler starts from listOrders, so an order of another user is refused exactly like an unknown
 * id. The changing handlers then check the status, next the body, and only then write to the
 * stored order, so a refusal leaves it unchanged.
 */
import type { OrderCancelDto, OrderRefundDto, ShopOrderFeedbackCreateDto } from '@/api/shop/orderRecords';
import { ShopOrdersApi } from '@/api/shop/ShopOrdersApi';

import type { ShopOrder } from '../../../data/shop/shopOrders';
import { refuse } from '../../../Refusal';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, openToGuests, paginate, type RestCall } from '../../routing/handler';
import { openOrderPayment } from '../../shopOrders';

const MAX_PHOTOS = 5;
const SCORES = [1, 2, 3, 4, 5];

const refuseInput = (message: string) => refuse(400, 'bad_request', message);

/** The list is empty for a guest, even after an order. */
const listOrders = ({ world, user }: RestCall) =>
  world.shopOrders.filter(({ userId }) => userId === user?.id);

/**
 * A guest's order is stored with userId null, while user?.id is undefined for a guest. The strict
 * comparison in listOrders therefore never matches them.
 */
const findOrder = (call: RestCall) => findOrRefuse(listOrders(call), call.params.id);

/**
 * Returns the stored order itself, not a copy, so callers change the world by assigning to its
 * fields. A status outside the list is a conflict (409), unlike bad input (400).
 */
function findOrderIn(call: RestCall, statuses: ShopOrder['status'][], refusal: string) {
  const order = findOrder(call);
  return statuses.includes(order.status) ? order : refuse(409, 'conflict', refusal);
}

export const handlers = handlersFor(ShopOrdersApi, {
  shopOrderControllerFindMany: openToGuests((call) =>
    paginate(
      listOrders(call).map(({ id, zivivirId, status, paymentAmount, createdAt, isSendFeedback }) => ({
        ...{ id, zivivirId, status },
        ...{ paymentAmount, createdAt, isSendFeedback },
      })),
      call.query,
    ),
  ),

  shopOrderControllerGetOrder: findOrder,

  shopOrderControllerGetPaymentLink: (call) => ({
    payload: { link: openOrderPayment(call, findOrderIn(call, ['N'], 'Этот заказ не ждёт оплаты.')) },
  }),

  shopOrderControllerCancelOrder: (call) => {
    const order = findOrderIn(call, ['N', 'P', 'SO'], 'Этот заказ уже нельзя отменить.');
    const { reason, comment } = readRecord<OrderCancelDto>(call.body);
    if (!reason) return refuseInput('Укажите причину.');
    order.application = { reason, comment };
    // An order in 'N' moves to 'W', and one in 'P' or 'SO' moves to 'SR'. Neither result is in the
    // list above, so a second cancellation is refused.
    order.status = order.status === 'N' ? 'W' : 'SR';
  },

  shopOrderControllerRefundOrder: (call) => {
    const order = findOrderIn(call, ['F'], 'Вернуть можно только полученный заказ.');
    const { reason, comment, images } = readRecord<OrderRefundDto>(call.body);
    if (!reason || !comment) return refuseInput('Укажите причину и комментарий.');
    if (!images?.length || images.length > MAX_PHOTOS) return refuseInput('Приложите от 1 до 5 фото.');
    // The images are ids of files uploaded earlier, and one unknown id refuses the whole request.
    images.forEach((id) => findOrRefuse(call.world.uploads, id));
    order.application = { reason, comment, images };
    order.status = 'SR';
  },

  shopOrderControllerSaveFeedback: (call) => {
    const order = findOrderIn(call, ['F'], 'Оценить можно только полученный заказ.');
    // Feedback is accepted once per order, and the flag set at the end enforces this.
    if (order.isSendFeedback) refuse(409, 'conflict', 'Отзыв уже оставлен.');
    const { comment = '', items = [] } = readRecord<ShopOrderFeedbackCreateDto>(call.body);
    // Only products of this order can be rated. An empty list passes, so feedback may consist of a
    // comment alone.
    items.forEach(({ productId }) => findOrRefuse(order.items, productId));
    if (items.some(({ value }) => !SCORES.includes(value))) refuseInput('Оценка бывает от 1 до 5.');
    order.review = { comment, items };
    order.isSendFeedback = true;
  },
});
