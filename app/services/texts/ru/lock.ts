/*
 * Russian texts for the PIN code screen: greeting, creating, repeating and entering the code, and
 * its errors.
 */
import type { lock as english } from '../en/lock';
import type { TextsLike } from '../shape';

/**
 * `labels.default` needs a name for `{0}`; `withoutName` is the variant without one.
 */
export const lock: TextsLike<typeof english> = {
  labels: {
    welcome: 'Добро пожаловать',
    default: 'Добро пожаловать,\n{0}!',
    withoutName: 'Добро пожаловать!',
    repeat: 'Повторите ПИН-код',
    new: 'Придумайте ПИН-код',
    enter: 'Введите ПИН-код',
    owner: 'Введите ПИН-код для входа в приложение',
  },
  errors: {
    pin: 'Неверный ПИН-код',
    match: 'ПИН-код не совпадает',
  },
  buttons: {
    repeat: 'Попробовать ещё раз',
  },
};
