import * as Application from 'expo-application';
import * as Device from 'expo-device';

import type { DeviceInfo, GetDeviceId } from './types';

export const deviceInfo: DeviceInfo = {
  model: Device.modelName ?? '',
  deviceName: Device.deviceName ?? Device.modelName ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel ?? 0,
  applicationId: Application.applicationId ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
};

export const getDeviceId: GetDeviceId = async () => Application.getAndroidId() ?? '';
