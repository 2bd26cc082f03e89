import type { RestCall } from './routing/handler';
import type { Cart } from '../data/shop/products';
import type { ShopOrder } from '../data/shop/shopOrders';
import { openPayment } from '../outside/payments';

export const countPieces = ({ lines }: Cart): number => lines.reduce((sum, { count }) => sum + count, 0);

/** The address of the page on which the order can be paid: it has one bill. One that was cancelled meanwhile stays so. */
export const openOrderPayment = (call: Pick<RestCall, 'world' | 'origin'>, order: ShopOrder): string =>
  (order.paymentUrl ??= openPayment(call, {
    title: `Заказ №${order.zivivirId}`,
    amount: order.paymentAmount,
    onPaid: () => {
      if (order.status === 'N') order.status = 'P';
    },
  }));
