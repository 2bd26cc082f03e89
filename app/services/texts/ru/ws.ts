/*
 * Russian messages about the server connection, with separate texts for a failed first connection
 * and a failed reconnection.
 */
import type { ws as english } from '../en/ws';
import type { TextsLike } from '../shape';

export const ws: TextsLike<typeof english> = {
  reconnected: 'Подключение к серверу установлено',
  reconnect: 'Устанавливаем соединение с сервером...',
  connectionFailed: 'Не удалось подключиться к серверу',
  reconnectFailed: 'Не удалось переподключиться к серверу',
};
