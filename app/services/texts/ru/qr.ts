/*
 * Russian texts for the personal QR code and the steps for inviting a friend.
 */
import type { qr as english } from '../en/qr';
import type { TextsLike } from '../shape';

/**
 * The second step refers to step 3 by number, so adding or moving steps means rewording it.
 */
export const qr: TextsLike<typeof english> = {
  title: 'Ваш персональный QR-код',
  stepsTitle: 'Пригласите друга! Для этого ваш друг должен:',
  steps: [
    'Отсканировать QR-код',
    'Установить приложение A&L из магазина приложений телефона или перейти к шагу 3, если оно уже установлено',
    'Создать аккаунт в приложении A&L',
  ],
};
