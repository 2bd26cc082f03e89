/*
 * The Russian label for ordering a call.
 */
import type { orderCall as english } from '../en/orderCall';
import type { TextsLike } from '../shape';

export const orderCall: TextsLike<typeof english> = {
  order: 'Заказать звонок',
};
