/*
 * Gives the Russian texts for the app information and the feedback form, typed against the English
 * group, which is imported as a type and so isn't loaded at run time.
 */
import type { about as english } from '../en/about';
import type { TextsLike } from '../shape';

/**
 * agreeText ends in a line break because agreeLink finishes its sentence on the next line.
 */
export const about: TextsLike<typeof english> = {
  send: 'Отправить',
  aboutApp: 'О приложении',
  applicationVersion: 'Версия приложения',
  officialApp: 'Официальное приложение',
  rateApp: 'Оценить приложение',
  askQuestion: 'Задать вопрос',
  topic: 'Тема',
  comment: 'Комментарий',
  sentComment: 'Ваш комментарий отправлен',
  describeYourQuestion: 'Опишите ваш вопрос',
  agreeText: 'Я даю своё согласие на обработку\n',
  agreeLink: 'персональных данных',
  submit: 'Отправить',
  thisFieldRequired: 'Это поле обязательное',
  wannaResponse: 'Я хочу получить ответ',
  successRequest: 'Ваше сообщение успешно отправлено!',
  errorRequest: 'Извините, при отправке произошла ошибка, попробуйте позже!',
  takeSurvey: 'Пройти опрос',
};
