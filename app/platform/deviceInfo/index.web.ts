/*
 * Builds the same device facts from what a browser offers. The fixed ones come from the user agent
 * and the Expo config at load time; the id lives in local storage, and the changing values are
 * measured on each call.
 */
import Constants from 'expo-constants';

import type { DeviceInfo, GetDeviceId, GetDeviceState, GetIsLowRamDevice } from './types';

const DEVICE_ID_KEY = 'device-id';
const DEFAULT_FONT_SIZE = 16;

/** Only some browsers support these. */
type ExtendedNavigator = Navigator & {
  /** Gigabytes. */
  deviceMemory?: number;
  getBattery?: () => Promise<{ level: number; charging: boolean }>;
};

/**
 * The module can also be loaded where `navigator` does not exist; the agent is then empty and the
 * fallbacks below apply.
 */
const agent = typeof navigator === 'undefined' ? '' : navigator.userAgent;
/**
 * Group 1 is the name and group 2 the version: "Firefox/128.0" gives "Firefox" and "128.0".
 */
const browser = /(Edg|Firefox|Chrome|Safari)\/([\d.]+)/.exec(agent);
const config = Constants.expoConfig;

export const deviceInfo: DeviceInfo = {
  model: browser?.[1] ?? 'Browser',
  deviceName: browser?.[1] ?? 'Browser',
  brand: (typeof navigator !== 'undefined' && navigator.vendor) || '',
  systemName: 'Web',
  systemVersion: browser?.[2] ?? '',
  apiLevel: 0,
  applicationId: config?.slug ?? '',
  appVersion: config?.version ?? '',
  buildNumber: '1',
};

export const getDeviceId: GetDeviceId = async () => {
  const known = window.localStorage.getItem(DEVICE_ID_KEY);
  if (known) return known;
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  // Eight bytes give 16 hex digits. The padding keeps the length fixed: 10 becomes "0a".
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  window.localStorage.setItem(DEVICE_ID_KEY, id);
  return id;
};

export const getDeviceState: GetDeviceState = async () => {
  // Where an API is missing, the optional call gives undefined, which `Promise.all` passes
  // through.
  const [room, battery] = await Promise.all([
    navigator.storage?.estimate(),
    (navigator as ExtendedNavigator).getBattery?.(),
  ]);
  // A root font size of 20 px gives a scale of 1.25.
  return {
    fontScale: parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE,
    freeDiskStorage: room?.quota && room.quota - (room.usage ?? 0),
    powerState: battery && {
      batteryLevel: battery.level,
      batteryState: battery.charging ? 'charging' : 'unplugged',
    },
  };
};

/**
 * Unknown memory counts as infinite, so the answer is false.
 */
export const getIsLowRamDevice: GetIsLowRamDevice = async () =>
  ((navigator as ExtendedNavigator).deviceMemory ?? Infinity) <= 1;
