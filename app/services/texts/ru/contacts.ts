/*
 * Russian labels for contact details, typed against the English group so that both have the same
 * keys.
 */
import type { contacts as english } from '../en/contacts';
import type { TextsLike } from '../shape';

/**
 * `phone` and `contactPhone` are separate labels and are not interchangeable.
 */
export const contacts: TextsLike<typeof english> = {
  title: 'Контакты',
  city: 'Город',
  address: 'Адрес',
  phone: 'Телефон',
  contactPhone: 'Контактный телефон',
  email: 'Адрес электронной почты',
  officialSite: 'Официальный сайт',
  workingTime: 'Время работы',
  rating: 'Рейтинг',
};
