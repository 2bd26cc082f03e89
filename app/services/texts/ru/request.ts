/*
 * Russian messages after a request is sent, one pair for success and one for failure.
 */
import type { request as english } from '../en/request';
import type { TextsLike } from '../shape';

export const request: TextsLike<typeof english> = {
  success: {
    title: 'Ваша заявка успешно отправлена!',
    text: 'В ближайшее время с Вами свяжется менеджер',
  },
  error: {
    title: 'Извините, что-то пошло не так...',
    text: 'Пожалуйста, свяжитесь с нами или попробуйте еще раз',
  },
};
