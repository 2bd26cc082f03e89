/*
 * Gives the Russian texts that present the car concierge.
 */
import type { carConcierge as english } from '../en/carConcierge';
import type { TextsLike } from '../shape';

/**
 * The hint limits payment to maintenance and agreed work.
 */
export const carConcierge: TextsLike<typeof english> = {
  title: 'Автоконсьерж LUNARO',
  howItWorks: 'Как это работает?',
  call: 'Позвонить',
  hint: 'Оплата только за ТО и согласованные работы',
};
