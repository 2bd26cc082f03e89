/*
 * Russian texts that ask the user to install a new version.
 */
import type { updateModal as english } from '../en/updateModal';
import type { TextsLike } from '../shape';

/**
 * The `\n` in `title` sets a fixed line break before the last word.
 */
export const updateModal: TextsLike<typeof english> = {
  title: 'Загрузите новую версию\nприложения',
  description: 'Ваша версия приложения устарела. Пожалуйста, скачайте новую версию по ссылке ниже',
  buttonText: 'В магазин приложений',
};
