/*
 * Russian texts for the screen after an app error, with a restart, a feedback form and the thanks
 * for it.
 */
import type { errorBoundary as english } from '../en/errorBoundary';
import type { TextsLike } from '../shape';

/**
 * `text` says that a report has already been sent and that the feedback button is below, so it
 * depends on both.
 */
export const errorBoundary: TextsLike<typeof english> = {
  title: 'Что-то пошло не так',
  text: 'Извините, в приложении произошла ошибка. Мы отправили технический отчет для её скорейшего устранения. Вы можете помочь нам, заполнив форму обратной связи по кнопке ниже. Спасибо за понимание!',
  reloadButton: 'Перезагрузить приложение',
  feedbackButton: 'Рассказать о случившемся',
  modalTitle: 'Спасибо за ваш вклад в улучшение приложения!',
};
