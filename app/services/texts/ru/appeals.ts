/*
 * Follows an appeal in Russian from its creation through its statuses to the user's rating, under
 * the same keys as the English group.
 */
import type { appeals as english } from '../en/appeals';
import type { TextsLike } from '../shape';

/**
 * The status keys are upper-case codes and must match exactly. The feedback choices separate no
 * contact, contact with a poor solution and contact with a good one.
 */
export const appeals: TextsLike<typeof english> = {
  createAppeal: 'Создать обращение',
  appealNumber: 'Обращение №{0}',
  title: 'Обращения',
  notContacted: 'Со мной не связались',
  contactedNotOk: 'Связались, решение не устроило',
  contatedOk: 'Связались, решение устроило',
  rate: 'Оценить',
  grade: 'Оценка',
  giveRating: 'Спасибо за ваше обращение! Мы его обработали. Расскажите, как все прошло?',
  waitAppeals: 'Ваше обращение обрабатывается',
  appealClosed: 'Спасибо за ваш отзыв! Обращение закрыто',
  failedCreate: 'Не получилось создать обращение',
  noComments: 'Без комментариев',
  channelDescription: 'Этот канал связи не предназначен для передачи юридически значимой информации.',
  statuses: {
    OPEN: 'Создан',
    IN_WORK: 'Взят в работу',
    CONSIDERATION: 'На рассмотрении',
    COMPLETED: 'Выполнен',
    CANCEL: 'Отменен',
  },
};
