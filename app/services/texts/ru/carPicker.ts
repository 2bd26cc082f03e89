/*
 * Words the two obstacles in choosing a car.
 */
import type { carPicker as english } from '../en/carPicker';
import type { TextsLike } from '../shape';

/**
 * The first means no car is chosen, the second that its model lacks the function.
 */
export const carPicker: TextsLike<typeof english> = {
  pickCarIsNeeded: 'Необходимо выбрать машину',
  carBrandNotAvailable: 'Данный функционал не поддерживается этой моделью.',
};
