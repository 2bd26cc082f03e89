import type { connection as english } from '../en/connection';
import type { TextsLike } from '../shape';

export const connection: TextsLike<typeof english> = {
  notConnection: 'Нет соединения с интернетом, попробуйте позже',
  lostAnswer: 'Ответа нет, но запрос мог дойти. Следующая попытка сначала проверит это.',
  lostAnswerOfGuest: 'Ответа нет, но заявка могла дойти. Прежде чем отправлять её снова, позвоните дилеру.',
  unconfirmed: 'Ответа нет, но ваш запрос мог дойти. Проверьте это, прежде чем отправлять его снова',
  sendAgain: 'Отправить снова',
  slowConnection: 'Слабое соединение с интернетом',
};
