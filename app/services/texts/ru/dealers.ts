/*
 * Russian texts for dealer ratings, dealer selection and opening hours.
 */
import type { dealers as english } from '../en/dealers';
import type { TextsLike } from '../shape';

/**
 * With 9:00 and 18:00, `workTime.open` reads «Открыто с 9:00 до 18:00».
 * `getDealerWorkingStatusLegacy` has its own copy of this wording, which a change here does not
 * reach.
 */
export const dealers: TextsLike<typeof english> = {
  details: {
    csi: 'Сервис',
    ssi: 'Продажи',
    rating: 'Рейтинг',
    workTime: 'Время работы',
  },
  picker: {
    pickedDealer: 'Выбранный дилер',
    pressToPickDealer: 'Нажмите, чтобы выбрать дилера',
    pickDealer: 'Выбрать дилера',
  },
  workTime: {
    open: 'Открыто с {0} до {1}',
    dayOff: 'Выходной',
  },
};
