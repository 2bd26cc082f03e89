/*
 * Russian texts for choosing whom to contact: the developers, a dealer, the manufacturer, the shop
 * or one of two telematics support teams.
 */
import type { support as english } from '../en/support';
import type { TextsLike } from '../shape';

export const support: TextsLike<typeof english> = {
  title: 'Обратиться в поддержку',
  writeToDevelopers: 'Написать разработчикам приложения',
  contactDealer: 'Связаться с дилером',
  contactZelto: 'Связаться с производителем',
  contactZavoz: 'Поддержка телематики Zavoz',
  contactZAV: 'Поддержка телематики ZAV',
  contactShop: 'Поддержка интернет-магазина',
  hint: 'Выберите, к кому вы хотите обратиться',
};
