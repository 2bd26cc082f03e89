/*
 * The Russian label for booking a service.
 */
import type { service as english } from '../en/service';
import type { TextsLike } from '../shape';

export const service: TextsLike<typeof english> = {
  book: 'Записаться на сервис',
};
