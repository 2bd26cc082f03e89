import type { RestCall } from './routing/handler';
import type { Cart } from '../data/shop/products';
import type { ShopOrder } from '../data/shop/shopOrders';
import { openPayment } from '../external/payments';

export const countPieces = ({ lines }: Cart): number => lines.reduce((sum, { count }) => sum + count, 0);

/** Each order has only one bill. Paying it after a cancellation does not change the status. */
export const openOrderPayment = (call: Pick<RestCall, 'world' | 'origin'>, order: ShopOrder): string =>
  (order.paymentUrl ??= openPayment(call, {
    title: `Заказ №${order.zivivirId}`,
    amount: order.paymentAmount,
    onPaid: () => {
      if (order.status === 'N') order.status = 'P';
    },
  }));
