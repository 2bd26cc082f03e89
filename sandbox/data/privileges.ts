/*
 * Lists partner privileges and the codes that the owner has already received for them. Codes refer
 * to a privilege by an id made from its position in `offers`, so new offers belong at the end.
 */
import type { UserPrivilegeCodeResponse, UserPrivilegeCodesResponse } from '@/api/users/UserPrivilegesApi';

import { isoFromNow } from './dates';
import { OWNER_ID } from './users';
import { ORIGIN, picture } from '../pictures/pictures';

/**
 * `codes` is left out because codes belong to a user and are kept apart, in
 * `createPrivilegeCodes`.
 */
type Privilege = Omit<UserPrivilegeCodesResponse, 'codes'>;

const offers: [Privilege['vendor'], name: string, description?: string][] = [
  ['coffee_stars', 'Капучино', 'Любой капучино в подарок в кофейнях партнёра.'],
  ['pinskiy', 'Скидка 15%', 'На всё меню для владельца и его гостей.'],
  ['coffee_stars', 'Круассан', 'К любому напитку до полудня.'],
  ['custom', 'Мойка кузова', 'В любом дилерском центре, без записи.'],
  ['pinskiy', 'Десерт'],
  ['coffee_stars', 'Раф'],
  ['pinskiy', 'Завтрак', 'Второй завтрак бесплатно по выходным.'],
  ['custom', 'Парковка', 'Сутки на парковке аэропорта.'],
  ['coffee_stars', 'Скидка 20%', 'На зерно и посуду.'],
  ['pinskiy', 'Лимонад'],
  ['coffee_stars', 'Чай'],
  ['pinskiy', 'Ужин', 'Комплимент от шефа.'],
];

/**
 * Only custom offers have a picture of their own: index 3 gets the service picture and index 7 the
 * city one. For the rest `image` is null.
 */
export const privileges = offers.map(([vendor, name, description], index): Privilege => ({
  id: `privilege-${index + 1}`,
  vendor,
  name,
  description,
  image:
    vendor === 'custom'
      ? picture(ORIGIN, `${index < 5 ? 'service' : 'city'}-3683F6-privilege`, 1074, 432)
      : null,
}));

export type PrivilegeCode = UserPrivilegeCodeResponse & { userId: string; privilegeId: string };

/**
 * One code is unused, for "Скидка 15%", and one was used nine days ago, for "Круассан".
 */
export const createPrivilegeCodes = (): PrivilegeCode[] => [
  { userId: OWNER_ID, privilegeId: 'privilege-2', code: 'PC-40718253' },
  { userId: OWNER_ID, privilegeId: 'privilege-3', code: '200481736652', usedAt: isoFromNow(-9) },
];
