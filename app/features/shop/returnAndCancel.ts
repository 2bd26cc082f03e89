import { ShopOrderStatusEnum } from './shopEnums';

const { Pending, Accepted, OrderCollected, Completed } = ShopOrderStatusEnum;

const cancellable: readonly string[] = [Pending, Accepted, OrderCollected];

/** Whether an order with this status can be returned, cancelled or neither. */
export function isReturnCancelStatus(status: string | undefined): 'cancel' | 'return' | false {
  if (status === Completed) return 'return';
  return cancellable.includes(status ?? '') && 'cancel';
}

// Always Russian: the label is sent to the shop's staff.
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
