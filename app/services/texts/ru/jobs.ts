/*
 * Russian texts for the user's operations: their progress, their state, the filter by status and
 * the report of a problem.
 */
import type { jobs as english } from '../en/jobs';
import type { TextsLike } from '../shape';

/**
 * `ready` takes the finished count first and the total second: 3 and 10 give «Готово 3 из 10». The
 * keys in `types` must stay spelled as in English, with underscores.
 */
export const jobs: TextsLike<typeof english> = {
  title: 'Пользовательские операции',
  statusesTitle: 'Статусы',
  modalTitle: 'Какие статусы показать?',
  ready: 'Готово {0} из {1}',
  timesUp: ['Спешим', 'В процессе', 'Стараемся закончить', 'Скоро сделаем'],
  dateStart: 'Дата начала',
  stop: 'Остановить',
  goToDetail: 'Подробнее',
  logProblem: {
    report: 'Сообщить о проблеме',
    success: 'Успешно отправлено сообщение об проблеме',
  },
  job: {
    inQueue: 'Задача в очереди',
    success: 'Задача успешно выполнена',
    stopped: 'Задача остановлена',
  },
  types: {
    activate_telematics: 'Активация телематики',
    activate_vidod_card: 'Активация карт VIDOD',
  },
  statuses: {
    skip: 'Пропущено',
    success: 'Успешно',
    error: 'Ошибка',
  },
};
