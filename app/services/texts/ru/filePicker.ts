/*
 * Russian texts for adding photos and for files that fail validation.
 */
import type { filePicker as english } from '../en/filePicker';
import type { TextsLike } from '../shape';

/**
 * `fileForms` follows the Russian plural order: 1 файл, 2 файла, 5 файлов. `failedMultiple` has no
 * noun of its own, so `{0}` must bring it: «5 файлов не прошли валидацию».
 */
export const filePicker: TextsLike<typeof english> = {
  addPhoto: 'Добавьте фотографию',
  fileForms: ['файл', 'файла', 'файлов'],
  validation: {
    failed: 'Файл не прошел валидацию',
    failedMultiple: '{0} не прошли валидацию',
  },
};
