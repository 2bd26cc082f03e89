/*
 * Russian texts that invite the user to a survey about the service at an official dealer.
 */
import type { csiOnboaring as english } from '../en/csiOnboaring';
import type { TextsLike } from '../shape';

export const csiOnboaring: TextsLike<typeof english> = {
  title: 'Пройдите опрос о качестве сервиса',
  description: 'Поделитесь впечатлениями об обслуживании у официального дилера',
  buttonText: 'Пройти опрос',
};
