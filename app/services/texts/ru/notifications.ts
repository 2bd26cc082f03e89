/*
 * Russian texts for the notification list and its settings. The first texts belong to the list and
 * its filters; the nested groups with a title and a description each explain one kind of
 * notification.
 */
import type { notifications as english } from '../en/notifications';
import type { TextsLike } from '../shape';

/**
 * `clearConfirmation` warns that notifications outside the current view are deleted too, so `{0}`
 * must be the total and not the number shown: with 12 in all and 3 shown, it is 12. The number
 * stands in brackets after the noun, so the text needs no plural forms.
 */
export const notifications: TextsLike<typeof english> = {
  title: 'Уведомления',
  settings: 'Настройки уведомлений',
  empty: 'У вас пока нет уведомлений',
  showRead: 'Показать прочитанные',
  showUnread: 'Показать непрочитанные',
  clearConfirmation: 'Удалить все уведомления ({0}), а не только показанные здесь?',
  disable: 'Отключить уведомления',
  enable: 'Включить уведомления',
  changeInSettings: 'Это можно изменить в настройках браузера или устройства',
  showAll: 'Показать все',
  filterLabels: {
    advertisement: 'Выгодные предложения',
    contests: 'Конкурсы',
    reminders: 'Напоминания',
  },
  news: {
    title: 'Новости',
    description: 'Узнавайте первыми о новостях и мероприятиях',
  },
  profileUpdate: {
    title: 'Обновления профиля',
    description: 'Мы сообщим, если данные вашего профиля изменятся',
  },
  communityComments: {
    title: 'Новый комментарий под вашим постом',
    description: 'Следите за обсуждением ваших постов',
  },
  communityFollowers: {
    title: 'Новый подписчик в Сообществе',
    description: 'Мы сообщим, если кто-то подпишется на ваш профиль',
  },
  communityLikes: {
    title: 'Новые отметки «Нравится» в Сообществе',
    description: 'Мы сообщим, если ваши публикации понравятся другим пользователям',
  },
  communityPostStatus: {
    title: 'Пост не прошел модерацию',
    description: 'Мы сообщим, если ваш пост не соответствует правилам Сообщества',
  },
  bonusAccrual: {
    title: 'Начисление баллов',
    description: 'Узнавайте о начислении бонусных баллов',
  },
};
