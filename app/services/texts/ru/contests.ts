/*
 * Russian texts for contests: applying, the state of the contest, the winners, the dates and the
 * prizes. The receipt of applications and the contest itself end separately, so each has its own
 * finished text.
 */
import type { contests as english } from '../en/contests';
import type { TextsLike } from '../shape';

/**
 * `winnersForms` holds the singular and then the plural, so their order matters: «Победитель» for
 * one winner, «Победители» for several.
 */
export const contests: TextsLike<typeof english> = {
  registration: 'Заявка на участие',
  linkToPost: 'Ссылка на пост',
  winnersForms: ['Победитель', 'Победители'],
  receiptFinished: 'Приём заявок завершён',
  contestFinished: 'Конкурс завершён',
  receiptWillFinished: 'Прием заявок завершится',
  winnersList: 'Список победителей',
  showWinnersList: 'Показать список победителей',
  winnersBeingSelected: 'Идет выбор победителей',
  applicationSend: 'Заявка отправлена',
  myPrizes: 'Мои призы',
  participate: 'Участвовать',
  date: {
    from: 'С',
    by: 'По',
    left: 'Осталось',
    before: 'До начала',
  },
  prizes: {
    main: 'Главный приз',
    prize: 'Приз',
    otherPrizes: 'Другие призы',
  },
};
