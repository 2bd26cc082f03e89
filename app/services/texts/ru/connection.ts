import type { connection as english } from '../en/connection';
import type { TextsLike } from '../shape';

export const connection: TextsLike<typeof english> = {
  notConnection: 'Нет соединения с интернетом, попробуйте позже',
  slowConnection: 'Слабое соединение с интернетом',
};
