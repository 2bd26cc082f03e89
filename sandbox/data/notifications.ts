/*
 * Produces the notification feed of the owner, one entry for the friend, and the default push
 * settings. Seeds hold just what differs between entries; `createNotifications` adds id, reader,
 * read state and date from the position in the joined list. Recent seeds come first, then the
 * older ones, then the daily ones, so the position also sets the age. Several seeds name entities
 * from other seeds, such as bonus-1 or job-cards, and those ids have to match.
 */
import type { NotificationResponse } from '@/api/notifications/notificationRecords';

import { isoFromNow } from './dates';
import { FRIEND_ID, OWNER_ID } from './users';

export interface Notification extends NotificationResponse {
  /**
   * The list mixes the entries of two users, so it has to be filtered by this field before it is
   * shown to one of them.
   */
  userId: string;
}

/**
 * Names of push settings, which are not the same as notification types. The seeds use
 * `community_post_likes` and `community_comment_likes`, while the one setting here is
 * `community_likes`, so a type cannot simply be looked up in the settings.
 */
const kindsOfPush = [
  'news',
  'profile_update',
  'community_comments',
  'community_followers',
  'community_likes',
  'community_post_status',
  'bonuses',
];

/**
 * Everything is switched on. It is one object for the whole module, so copy it before changing a
 * setting for a single user.
 */
export const defaultNotificationConfig: Record<string, boolean> = Object.fromEntries(
  kindsOfPush.map((kind) => [kind, true]),
);

/**
 * Title, description and type are required because no default exists for them. Any other field
 * given in a seed replaces the computed one.
 */
type Seed = Pick<Notification, 'title' | 'description' | 'type'> & Partial<Notification>;

/**
 * The first three leave out `isRead` and so become unread; the others set it. Newest first: the
 * first seed becomes notification-1, dated one day back.
 */
const createSeeds = (): Seed[] => [
  {
    title: 'Поздравляем с победой!',
    description: 'Вы выиграли набор для пикника в конкурсе «Пикник на обочине мечты»',
    type: 'contests',
  },
  {
    title: 'Новый комментарий',
    description: 'Глеб ответил на вашу публикацию',
    type: 'community_post_comments',
    entity: 'community_post_comment',
    entityId: 'comment-1',
  },
  {
    title: 'Как прошёл визит в сервис?',
    description: 'Оцените обслуживание в «Арвел Центр Север»',
    type: 'service',
    payload: { type: 'csi' },
  },
  {
    title: 'Начислены баллы',
    description: '+20 баллов за публикацию в сообществе',
    type: 'bonuses',
    entity: 'bonus_log',
    entityId: 'bonus-1',
    isRead: true,
  },
  {
    title: 'Обновлённый ARVEL X12 уже у дилеров',
    description: 'Новая подвеска, тихий салон и большой экран',
    type: 'news',
    entity: 'publication',
    entityId: 'news-x12',
    isRead: true,
  },
  {
    title: 'Карта помощи на дороге',
    description: 'Продлите карту LUNARO Y23, пока идёт гарантия',
    type: 'reminder',
    entity: 'user_car',
    entityId: '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0102',
    isRead: true,
  },
];

/**
 * `as const` keeps `entity` a literal type, so that spreading it into a `Seed` fits the allowed
 * entity names.
 */
const post = { entity: 'community_post', entityId: 'post-album' } as const;
const comment = { entity: 'community_post_comment', entityId: 'comment-2' } as const;

/** Older notifications, all read, one of each remaining kind. */
const olderSeeds: Seed[] = [
  { title: 'Профиль обновлён', description: 'Новый адрес почты сохранён', type: 'profile_update' },
  {
    title: 'Публикация проверена',
    description: 'Ваш альбом появился в общей ленте',
    type: 'community_post_status',
    ...post,
  },
  {
    title: 'У вас новый подписчик',
    description: 'Глеб подписался на ваши публикации',
    type: 'community_followers',
  },
  {
    title: 'Ответ на комментарий',
    description: 'Рита ответила на ваш комментарий',
    type: 'community_comment_comments',
    ...comment,
  },
  {
    title: 'Публикацию оценили',
    description: 'Рите нравится ваш альбом',
    type: 'community_post_likes',
    ...post,
  },
  {
    title: 'Комментарий оценили',
    description: 'Глебу нравится ваш комментарий',
    type: 'community_comment_likes',
    ...comment,
  },
  {
    title: 'Ограничение снято',
    description: 'Вы снова можете писать в сообществе',
    type: 'community_profile_ban',
  },
  {
    title: 'Скидка на ТО',
    description: 'Запишитесь до конца месяца',
    type: 'advertisement',
    url: 'arvel://service/schedule',
  },
  {
    title: 'Новинки магазина',
    description: 'Коврики в салон и боксы на крышу уже в продаже',
    type: 'shop',
    url: 'arvel://shop',
  },
  {
    title: 'Автомобиль не на охране',
    description: 'LUNARO Y23 стоит с незапертыми дверями',
    type: 'telematics_message',
  },
  {
    title: 'Задача выполнена',
    description: 'Карты помощи оформлены',
    type: 'jobs',
    entityId: 'job-cards',
    payload: { type: 'activate_vidod_card' },
  },
  {
    title: 'Готовим машину к зиме',
    description: 'Что проверить до первых морозов: советы сервиса',
    type: 'news',
    entity: 'publication',
    entityId: 'news-winter',
  },
  {
    title: 'Заказ №52001 выполнен',
    description: 'Спасибо за покупку',
    type: 'shop',
    entity: 'shop_order',
    entityId: 'order-52001',
  },
];

/**
 * Each name yields two notifications, so these 13 add 26 entries to the 19 written out above, 45
 * in all for the owner.
 */
const readers = [
  'Анна',
  'Игорь',
  'Мария',
  'Олег',
  'Дарья',
  'Пётр',
  'Елена',
  'Артём',
  'Ольга',
  'Денис',
  'Нина',
  'Роман',
  'Юлия',
];

/** Daily notifications, so that the list has more than two pages. */
const everydaySeeds = readers.flatMap((name): Seed[] => [
  {
    title: 'Публикацию оценили',
    description: `${name} ставит «Нравится» вашему альбому`,
    type: 'community_post_likes',
    ...post,
  },
  {
    title: 'У вас новый подписчик',
    description: `${name} теперь читает ваши публикации`,
    type: 'community_followers',
  },
]);

/**
 * `isRead` comes after the spread and therefore overrides the seed, the reverse of the default in
 * `createNotifications`, which a seed can override.
 */
const createOlderSeeds = () => [...olderSeeds, ...everydaySeeds].map((seed) => ({ ...seed, isRead: true }));

/**
 * The entry at index 0 gets notification-1 and day -1, the one at index 44 notification-45 and day
 * -45. The friend's entry has a fixed id and date of its own, so adding seeds for the owner does
 * not shift it.
 */
export const createNotifications = (): Notification[] => [
  ...[...createSeeds(), ...createOlderSeeds()].map((seed, index) => ({
    id: `notification-${index + 1}`,
    userId: OWNER_ID,
    isRead: false,
    createdAt: isoFromNow(-1 - index, 15),
    ...seed,
  })),
  {
    id: 'notification-friend-1',
    userId: FRIEND_ID,
    title: 'У вас новый подписчик',
    description: 'Вера подписалась на ваши публикации',
    type: 'community_followers',
    entity: 'community_user',
    entityId: 'member-vera',
    isRead: false,
    createdAt: isoFromNow(-2),
  },
];
