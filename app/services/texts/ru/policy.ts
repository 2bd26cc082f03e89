/*
 * Russian texts that ask the user to accept a changed policy, with a name for each type of policy.
 */
import type { policy as english } from '../en/policy';
import type { TextsLike } from '../shape';

/**
 * The keys in `type` must match the English ones exactly, including the capitals in
 * `TelematicsZAV`.
 */
export const policy: TextsLike<typeof english> = {
  title: 'Изменение политики',
  description: 'В нашем приложении изменилась политика пользования, ознакомьтесь и примите новую',
  type: {
    privacy: 'Конфиденциальности',
    mobile: 'Использования моб. приложения',
    bonuses: 'Бонусная',
    community: 'Сообщество',
    shop: 'Интернет магазин',
    TelematicsZAV: 'Система удалённого мониторинга и управления автомобилем через мобильное приложение',
  },
};
