import type * as SdkModule from 'expo-notifications';

import { openStore } from '../keyValueStore';
import type {
  CreateNotificationChannel,
  DisplayNotification,
  NotificationTap,
  SetBadgeCount,
  SubscribeToNotificationTaps,
  GetLaunchTap,
} from './types';

// Loaded on first use, because importing it throws where its native module is missing, as in tests.
const getSdk = () => require('expo-notifications') as typeof SdkModule;

let isHandlerSet = false;

/** Without a handler, expo-notifications shows no notifications while the app is in the foreground. */
function showOwnNotifications() {
  if (isHandlerSet) return;
  isHandlerSet = true;
  getSdk().setNotificationHandler({
    handleNotification: async ({ request }) => {
      // A push in the foreground is not shown here: the app receives it and displays its own notification.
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
  // Without `sound` the default sound is used: expo-notifications expects the name of a sound file here.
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

export const setBadgeCount: SetBadgeCount = async (count) => {
  await getSdk().setBadgeCountAsync(count);
};

const keyOf = ({ notification }: SdkModule.NotificationResponse) =>
  `${notification.request.identifier} ${notification.date}`;

/** Keys that the push service adds to the data when the system shows a push. */
const isTransportKey = (key: string) =>
  /^(google|gcm)\./.test(key) || ['from', 'message_type', 'collapse_key'].includes(key);

function toTap({ notification }: SdkModule.NotificationResponse): NotificationTap {
  const { title, data } = notification.request.content;
  const ownData = Object.entries(data ?? {}).filter(([key]) => !isTransportKey(key));
  return { title: title ?? undefined, data: Object.fromEntries(ownData) };
}

const LAUNCH_KEY = 'lastLaunch';
const openLaunchStore = () => openStore('notifications');

/**
 * Android reports the tapped notification again whenever it recreates the activity, even days later from the
 * list of recent apps. So the last one is stored on the device.
 */
function takeLaunchTap(): NotificationTap | undefined {
  const response = getSdk().getLastNotificationResponse();
  if (!response) return undefined;
  // expo-notifications keeps the response even when the JavaScript of the app restarts.
  getSdk().clearLastNotificationResponse();
  const store = openLaunchStore();
  if (store.getString(LAUNCH_KEY) === keyOf(response)) return undefined;
  store.set(LAUNCH_KEY, keyOf(response));
  return toTap(response);
}

let launch: { tap?: NotificationTap } | undefined;

export const getLaunchTap: GetLaunchTap = () => {
  if (!launch) {
    launch = { tap: takeLaunchTap() };
    // If the activity is recreated in the same process, another notification may have opened it.
    setTimeout(() => {
      launch = undefined;
    }, 0);
  }
  return launch.tap;
};

export const subscribeToNotificationTaps: SubscribeToNotificationTaps = (listener) => {
  getLaunchTap();
  const subscription = getSdk().addNotificationResponseReceivedListener((response) => {
    getSdk().clearLastNotificationResponse();
    // expo-notifications can report the tap that opened the app in both ways: ignore it here.
    if (keyOf(response) !== openLaunchStore().getString(LAUNCH_KEY)) listener(toTap(response));
  });
  return () => subscription.remove();
};
