/*
 * Guides the owner of a maintenance certificate in Russian, from activating it to using it at a
 * dealer.
 */
import type { certificates as english } from '../en/certificates';
import type { TextsLike } from '../shape';

/**
 * The two descriptions belong to successive stages: activation comes first, then booking and
 * giving the number when paying.
 */
export const certificates: TextsLike<typeof english> = {
  title: 'Мои сертификаты',
  none: 'У вас пока нет сертификатов',
  activate: 'Активировать сертификат',
  descriptionUse: 'Запишитесь на сервис к дилеру и назовите номер этого сертификата при оплате',
  descriptionActivate: 'Активируйте сертификат, чтобы записаться на сервис к дилеру и воспользоваться им',
  validTo: 'Срок действия',
  articleProduct: 'Артикул товара',
  info: 'Информация о сертификате',
  selectCar: 'Выберите в гараже автомобиль, для которого будет доступно ТО по сертификату',
  signUpTo: 'Записаться на ТО',
  owner: 'Владелец',
  nominal: 'Номинал',
};
