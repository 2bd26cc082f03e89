import { ShopOrderStatusEnum } from './shopEnums';

const { Pending, Accepted, OrderCollected, Completed } = ShopOrderStatusEnum;

const cancellable: readonly string[] = [Pending, Accepted, OrderCollected];

/** How an order in this status can be undone, if at all. */
export function isReturnCancelStatus(status: string | undefined): 'cancel' | 'return' | false {
  if (status === Completed) return 'return';
  return cancellable.includes(status ?? '') && 'cancel';
}

// Russian in every language: the label is also what the shop's staff get to read.
const reasons = new Map<string, readonly string[]>([
  [
    'return',
    [
      'Не устроило качество товара/Брак',
      'Не подошел размер',
      'Не тот цвет',
      'Нашел дешевле',
      'Передумал',
      'Другое',
    ],
  ],
  [
    'cancel',
    [
      'Не устроили сроки доставки',
      'Не тот размер или цвет',
      'Нашел дешевле',
      'Случайно оформил и оплатил',
      'Другое',
    ],
  ],
]);

export const useReasonsReturnAndCancel = (kind: string) => reasons.get(kind);
