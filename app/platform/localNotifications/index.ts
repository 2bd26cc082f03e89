import type * as SdkModule from 'expo-notifications';

import type {
  CancelNotification,
  CreateNotificationChannel,
  DisplayNotification,
  NotificationPress,
  SetBadgeCount,
  SubscribeToNotificationPresses,
  GetLaunchPress,
} from './types';

// Loaded by the first call: the SDK fails at once where its native half is missing, as in tests.
const getSdk = () => require('expo-notifications') as typeof SdkModule;

let isHandlerSet = false;

/** Without a handler the SDK hides every notification while the app is in front. */
function showOwnNotifications() {
  if (isHandlerSet) return;
  isHandlerSet = true;
  getSdk().setNotificationHandler({
    handleNotification: async ({ request }) => {
      // A push in front is the app's to show: it decides and displays a notification of its own.
      const isPush = !!request.trigger && 'type' in request.trigger && request.trigger.type === 'push';
      return {
        shouldShowBanner: !isPush,
        shouldShowList: !isPush,
        shouldPlaySound: !isPush,
        shouldSetBadge: false,
      };
    },
  });
}

export const createNotificationChannel: CreateNotificationChannel = async ({ id, name }) => {
  const { AndroidImportance, AndroidNotificationVisibility, setNotificationChannelAsync } = getSdk();
  await setNotificationChannelAsync(id, {
    name,
    importance: AndroidImportance.DEFAULT,
    lockscreenVisibility: AndroidNotificationVisibility.PUBLIC,
    showBadge: true,
    enableLights: true,
    enableVibrate: true,
    sound: 'default',
  });
};

export const displayNotification: DisplayNotification = ({ id, channelId, ...content }) => {
  showOwnNotifications();
  return getSdk().scheduleNotificationAsync({
    identifier: id,
    content: { ...content, sound: 'default' },
    trigger: { channelId },
  });
};

export const cancelNotification: CancelNotification = (id) => getSdk().dismissNotificationAsync(id);

export const setBadgeCount: SetBadgeCount = async (count) => {
  await getSdk().setBadgeCountAsync(count);
};

const keyOf = ({ notification }: SdkModule.NotificationResponse) =>
  `${notification.request.identifier} ${notification.date}`;

function toPress({ notification }: SdkModule.NotificationResponse): NotificationPress {
  const { title, data } = notification.request.content;
  return { title: title ?? undefined, data };
}

let launch: { key: string; press: NotificationPress } | null | undefined;

function readLaunch() {
  if (launch === undefined) {
    const response = getSdk().getLastNotificationResponse();
    launch = response && { key: keyOf(response), press: toPress(response) };
    // The SDK keeps the last press over a restart of the app's code, which must not open its screen again.
    if (response) getSdk().clearLastNotificationResponse();
  }
  return launch;
}

export const getLaunchPress: GetLaunchPress = () => readLaunch()?.press;

export const subscribeToNotificationPresses: SubscribeToNotificationPresses = (listener) => {
  const launchKey = readLaunch()?.key;
  const subscription = getSdk().addNotificationResponseReceivedListener((response) => {
    getSdk().clearLastNotificationResponse();
    // The SDK may tell the press that started the app both ways.
    if (keyOf(response) !== launchKey) listener(toPress(response));
  });
  return () => subscription.remove();
};
