/*
 * Holds the policy texts and the record of who has accepted them. `policy` derives each id from
 * the type, and the acceptances refer to these ids. The owner has accepted everything, while the
 * friend lacks one policy, so both states can be seen.
 */
import type { DataPolicyTypeEnum } from '@/api/users/enumerations';

import { isoFromNow } from './dates';
import { FRIEND_ID, OWNER_ID } from './users';

export interface Policy {
  id: string;
  type: DataPolicyTypeEnum;
  /** HTML. */
  data: string;
}

/**
 * The id is in lower case but `type` keeps its spelling: "TelematicsZAV" gets the id
 * policy-telematicszav. Title and points go into the markup unchanged, so a literal < or & in them
 * has to be written as an entity.
 */
const policy = (type: DataPolicyTypeEnum, title: string, points: string[]): Policy => ({
  id: `policy-${type.toLowerCase()}`,
  type,
  data: `<h2>${title}</h2><ol>${points.map((point) => `<li>${point}</li>`).join('')}</ol>`,
});

export const policies: Policy[] = [
  policy('privacy', 'Политика конфиденциальности', [
    'Мы храним имя, телефон и сведения об автомобилях, чтобы показывать их вам и записывать вас на сервис.',
    'Данные можно удалить вместе с учётной записью в любой момент.',
  ]),
  policy('mobile', 'Условия использования приложения', [
    'Приложение предназначено для личного пользования.',
    'Функции управления автомобилем доступны только его владельцу и тем, кому он дал доступ.',
  ]),
  policy('bonuses', 'Правила бонусной программы', [
    'Баллы начисляются за действия в приложении и действуют один год.',
    'Баллами можно оплатить часть заказа в магазине аксессуаров.',
  ]),
  policy('community', 'Правила сообщества', [
    'Публикации проверяют модераторы.',
    'Оскорбления, реклама и чужие персональные данные запрещены.',
  ]),
  policy('shop', 'Условия продажи', [
    'Цена фиксируется при оформлении заказа.',
    'Вернуть товар можно в течение семи дней.',
  ]),
  policy('TelematicsZAV', 'Условия сервиса телематики', [
    'Автомобиль передаёт своё положение и состояние, пока услуга включена.',
    'Не запускайте двигатель дистанционно в закрытом помещении.',
  ]),
  policy('mobile_license', 'Лицензионное соглашение', [
    'Право пользования приложением предоставляется бесплатно.',
  ]),
];

export interface PolicyAcceptance {
  userId: string;
  policyId: string;
  acceptedAt: string;
}

/**
 * Has to equal an id that `policy` builds. If the type were renamed, the filter below would match
 * nothing and the friend would have accepted all policies, without any error.
 */
const FRIEND_LACKS = 'policy-bonuses';

/**
 * Gives 13 records for the 7 policies: two for each, but one for the bonus rules. They are grouped
 * by policy, not by user.
 */
export const createPolicyAcceptances = (): PolicyAcceptance[] =>
  policies.flatMap(({ id }) =>
    [OWNER_ID, FRIEND_ID]
      .filter((userId) => userId !== FRIEND_ID || id !== FRIEND_LACKS)
      .map((userId) => ({ userId, policyId: id, acceptedAt: isoFromNow(-200) })),
  );
