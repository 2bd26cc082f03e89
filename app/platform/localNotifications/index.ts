import type * as SdkModule from 'expo-notifications';

import { openStore } from '../keyValueStore';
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
  // No sound is named, which gives the default one: the SDK takes any name for a file of the app.
  await setNotificationChannelAsync(id, {
    name,
    importance: AndroidImportance.DEFAULT,
    lockscreenVisibility: AndroidNotificationVisibility.PUBLIC,
    showBadge: true,
    enableLights: true,
    enableVibrate: true,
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

/** What the push service adds to the sender's own data when the system shows a push. */
const isTransportKey = (key: string) =>
  /^(google|gcm)\./.test(key) || ['from', 'message_type', 'collapse_key'].includes(key);

function toPress({ notification }: SdkModule.NotificationResponse): NotificationPress {
  const { title, data } = notification.request.content;
  const ownData = Object.entries(data ?? {}).filter(([key]) => !isTransportKey(key));
  return { title: title ?? undefined, data: Object.fromEntries(ownData) };
}

const LAUNCH_KEY = 'lastLaunch';
const openLaunchStore = () => openStore('notifications');

/**
 * The system repeats the press that opened the app's window whenever it builds that window anew, be it days
 * later from the list of recent apps. Hence the memory, which outlives the process.
 */
function takeLaunchPress(): NotificationPress | undefined {
  const response = getSdk().getLastNotificationResponse();
  if (!response) return undefined;
  // The SDK itself keeps the press over a restart of the app's code.
  getSdk().clearLastNotificationResponse();
  const store = openLaunchStore();
  if (store.getString(LAUNCH_KEY) === keyOf(response)) return undefined;
  store.set(LAUNCH_KEY, keyOf(response));
  return toPress(response);
}

let launch: { press?: NotificationPress } | undefined;

export const getLaunchPress: GetLaunchPress = () => {
  if (!launch) {
    launch = { press: takeLaunchPress() };
    // A later window of the same process may come from another press.
    setTimeout(() => {
      launch = undefined;
    }, 0);
  }
  return launch.press;
};

export const subscribeToNotificationPresses: SubscribeToNotificationPresses = (listener) => {
  getLaunchPress();
  const subscription = getSdk().addNotificationResponseReceivedListener((response) => {
    getSdk().clearLastNotificationResponse();
    // The SDK may tell the press that started the app both ways.
    if (keyOf(response) !== openLaunchStore().getString(LAUNCH_KEY)) listener(toPress(response));
  });
  return () => subscription.remove();
};
