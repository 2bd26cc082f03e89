/*
 * Russian texts for confirming a dealer. One set covers a user who already has a dealer, another a
 * user without one, and separate errors cover a failed load and a failed change.
 */
import type { dealerConfirmOnboarding as english } from '../en/dealerConfirmOnboarding';
import type { TextsLike } from '../shape';

/**
 * `changeLaterHint` names the section «Гараж», so it must be reworded if that section gets another
 * title.
 */
export const dealerConfirmOnboarding: TextsLike<typeof english> = {
  title: 'Это ваш дилер?',
  description:
    'Подтвердите дилерский центр, который будет за вами закреплен. Если он вам не подходит, выберите другой',
  changeLaterHint: 'При необходимости выбранного дилера можно изменить в разделе «Гараж»',
  notAssignedTitle: 'Выберите своего дилера',
  notAssignedDescription:
    'За вами пока не закреплен дилерский центр. Выберите дилера, к которому будете обращаться',
  chooseDealer: 'Выбрать дилера',
  changeError: 'Не удалось сменить дилера',
  savedToast: 'Выбор дилера сохранен',
  loadErrorTitle: 'Не удалось загрузить дилера',
  loadErrorDescription: 'Проверьте подключение к интернету и попробуйте еще раз',
};
