/*
 * Tells the user in Russian about a missing or slow connection.
 */
import type { connection as english } from '../en/connection';
import type { TextsLike } from '../shape';

/**
 * unconfirmed asks for a check before sendAgain, since a request that did arrive would be made
 * twice.
 */
export const connection: TextsLike<typeof english> = {
  notConnection: 'Нет соединения с интернетом, попробуйте позже',
  unconfirmed: 'Ответа нет, но ваш запрос мог дойти. Проверьте это, прежде чем отправлять его снова',
  sendAgain: 'Отправить снова',
  slowConnection: 'Слабое соединение с интернетом',
};
