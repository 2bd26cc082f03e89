import { deviceInfo } from '@/platform/deviceInfo';

/** Sent with messages to the developers and with reports of failed background jobs. */
export const userDevice = {
  osVersion: deviceInfo.systemVersion,
  os: 'android',
  apiLevel: String(deviceInfo.apiLevel),
  phoneModel: deviceInfo.model,
};
