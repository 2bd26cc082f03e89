/*
 * The Russian title of the shop.
 */
import type { marketplace as english } from '../en/marketplace';
import type { TextsLike } from '../shape';

export const marketplace: TextsLike<typeof english> = {
  marketplace: 'Магазин',
};
