/*
 * Russian texts for finding, downloading and opening a car manual by model and section.
 */
import type { manual as english } from '../en/manual';
import type { TextsLike } from '../shape';

/**
 * `manualOutdated` announces a newer version, while `openOldVersion` still offers the old one, so
 * the two texts belong together.
 */
export const manual: TextsLike<typeof english> = {
  title: 'Инструкция по руководству',
  section: 'Раздел руководства',
  enterTitle: 'Введите название...',
  chooseModel: 'Выберите модель автомобиля',
  chooseSection: 'Выберите или найдите раздел руководства, который хотите посмотреть',
  model: 'Модель автомобиля',
  search: 'Поиск',
  downloadError: 'Ошибка при скачивании руководства',
  openOldVersion: 'Открыть старую версию',
  manualOutdated: 'Доступна новая версия руководства',
  enterSection: 'Введите название раздела',
  downloadSuccess: 'Руководство успешно скачано',
};
