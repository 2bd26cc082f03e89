/*
 * Russian texts that ask the user to register before booking a test drive or a service.
 */
import type { modals as english } from '../en/modals';
import type { TextsLike } from '../shape';

/**
 * Both groups have the same three texts and differ only in `text`; change the button labels in
 * both.
 */
export const modals: TextsLike<typeof english> = {
  testDrive: {
    authRequest: {
      text: 'Зарегистрируйтесь, чтобы записаться на тест-драйв',
      submitText: 'Авторизоваться',
      cancelText: 'Позже',
    },
  },
  service: {
    authRequest: {
      text: 'Зарегистрируйтесь, чтобы оставить заявку на сервис',
      submitText: 'Авторизоваться',
      cancelText: 'Позже',
    },
  },
};
