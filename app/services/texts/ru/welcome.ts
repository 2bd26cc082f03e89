/*
 * Russian greetings for four times of day; the hours are not decided here.
 */
import type { welcome as english } from '../en/welcome';
import type { TextsLike } from '../shape';

export const welcome: TextsLike<typeof english> = {
  goodMorning: 'Доброе утро',
  goodAfternoon: 'Добрый день',
  goodEvening: 'Добрый вечер',
  goodNight: 'Доброй ночи',
};
