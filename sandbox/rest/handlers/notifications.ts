/*
 * Serves a user's notifications, the push tokens of devices and the notification settings.
 * Requests for notifications start from `listNotifications`, may narrow it by filter or by id, and
 * hand the result to `markRead` or `remove`. Tokens are keys of `world.pushTokens`, each with a
 * user id or null, so a guest's device can be registered too. Settings are kept by user id.
 */
import { NotificationConfigsApi } from '@/api/notifications/NotificationConfigsApi';
import type {
  ConfigNotificationDto,
  DeleteNotificationsDto,
  PushNotificationDto,
} from '@/api/notifications/notificationRecords';
import { NotificationsApi } from '@/api/notifications/NotificationsApi';
import { PushNotificationsApi } from '@/api/notifications/PushNotificationsApi';

import { defaultNotificationConfig, type Notification } from '../../data/notifications';
import { refuse } from '../../Refusal';
import { readRecord } from '../findOrRefuse';
import { listOwn } from '../listOwn';
import { handlersFor, openToGuests, paginate, type RestCall } from '../routing/handler';

const listNotifications = (call: RestCall) => listOwn(call, call.world.notifications);

/**
 * Both filters must hold, while one matching type out of several is enough. Query values are text,
 * so `filter[isRead]=false` is compared with `String(false)`, and an absent filter lets everything
 * through.
 */
function findFiltered(call: RestCall): Notification[] {
  const isRead = call.query.get('filter[isRead]');
  const types = call.query.getAll('filter[types][]');
  return listNotifications(call).filter(
    (notification) =>
      (isRead === null || String(notification.isRead) === isRead) &&
      (types.length === 0 || types.includes(notification.type)),
  );
}

const findNamed = (call: RestCall) => {
  // A body without ids selects nothing, so it neither marks nor deletes anything.
  const { notificationIds = [] } = readRecord<DeleteNotificationsDto>(call.body);
  return listNotifications(call).filter(({ id }) => notificationIds.includes(id));
};

/**
 * Sets the flag on the objects passed in, so they have to be the stored notifications and not
 * copies.
 */
function markRead(notifications: Notification[]): void {
  for (const notification of notifications) notification.isRead = true;
}

/**
 * Matches by identity, not by id, and puts a new array in the world. A reference to the old array
 * would still hold the removed items.
 */
function remove({ world }: RestCall, notifications: Notification[]): void {
  world.notifications = world.notifications.filter((notification) => !notifications.includes(notification));
}

/**
 * An empty token is refused just like a missing one, so it never becomes a key.
 */
function readPushToken({ body }: RestCall): string {
  const { pushToken } = readRecord<PushNotificationDto>(body);
  return pushToken || refuse(400, 'bad_request', 'The push token is missing.');
}

export const handlers = {
  ...handlersFor(NotificationsApi, {
    // Counts all matches before paging, with the same filter as the list.
    notificationControllerCount: (call) => findFiltered(call).length,
    notificationControllerFindMany: (call) =>
      paginate(
        findFiltered(call).map(({ userId: _, ...notification }) => notification),
        call.query,
      ),
    notificationControllerRead: (call) => markRead(findNamed(call)),
    notificationControllerReadAll: (call) => markRead(listNotifications(call)),
    notificationControllerDelete: (call) => remove(call, findNamed(call)),
    notificationControllerDeleteAll: (call) => remove(call, listNotifications(call)),
    /** Not stored: used only for the sender's statistics. */
    notificationControllerSetReached: () => undefined,
    /** Contains only the title of the tapped push. Open to guests, because they get pushes too. */
    notificationControllerSetOpened: openToGuests((call) => {
      // Titles needn't be unique: every notification of the user with this title becomes read. For
      // a guest nothing happens.
      if (call.user) markRead(listNotifications(call).filter(({ title }) => title === call.params.title));
    }),
  }),

  ...handlersFor(PushNotificationsApi, {
    pushNotificationControllerAddToken: openToGuests((call) => {
      // Adding a known token again overwrites its owner, so a device passes to whoever is signed
      // in now.
      call.world.pushTokens[readPushToken(call)] = { userId: call.user?.id ?? null };
    }),
    pushNotificationControllerDeleteToken: openToGuests((call) => {
      delete call.world.pushTokens[readPushToken(call)];
    }),
    pushNotificationControllerRemoveUser: openToGuests((call) => {
      // Unlike deletion, this keeps the token and only detaches it from its user.
      call.world.pushTokens[readPushToken(call)] = { userId: null };
    }),
  }),

  ...handlersFor(NotificationConfigsApi, {
    // The defaults apply until the user first saves settings.
    configNotificationControllerGetConfig: ({ world, requireUser }) =>
      world.notificationConfigs[requireUser().id] ?? defaultNotificationConfig,
    /** Replaces all settings: those that the body omits are lost. */
    configNotificationControllerUpdateValue: ({ world, body, requireUser }) => {
      world.notificationConfigs[requireUser().id] = readRecord<ConfigNotificationDto>(
        body,
      ) as ConfigNotificationDto;
    },
  }),
};
