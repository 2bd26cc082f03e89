/*
 * Labels the fields of the question form in Russian.
 */
import type { askQuestion as english } from '../en/askQuestion';
import type { TextsLike } from '../shape';

/**
 * The first three are field names; model is a request to choose a car.
 */
export const askQuestion: TextsLike<typeof english> = {
  direction: 'Направление обращения',
  type: 'Тип обращения',
  reason: 'Причина обращения',
  model: 'Выберите машину',
};
