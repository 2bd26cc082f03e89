import Constants from 'expo-constants';

import type { DeviceInfo, GetDeviceId } from './types';

const DEVICE_ID_KEY = 'device-id';

const agent = typeof navigator === 'undefined' ? '' : navigator.userAgent;
const browser = /(Edg|Firefox|Chrome|Safari)\/([\d.]+)/.exec(agent);
const config = Constants.expoConfig;

export const deviceInfo: DeviceInfo = {
  model: browser?.[1] ?? 'Browser',
  deviceName: browser?.[1] ?? 'Browser',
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
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  window.localStorage.setItem(DEVICE_ID_KEY, id);
  return id;
};
