/*
 * Reads the device's facts from Expo modules. The fixed ones are collected once when the module
 * loads, while the changing ones are read again on each call.
 */
import * as Application from 'expo-application';
import { BatteryState, getPowerStateAsync } from 'expo-battery';
import * as Device from 'expo-device';
import { Paths } from 'expo-file-system';
import { PixelRatio } from 'react-native';

import type { DeviceInfo, GetDeviceId, GetDeviceState, GetIsLowRamDevice } from './types';

/**
 * Fields that the system leaves null become "" or 0, so that callers need no null checks.
 */
export const deviceInfo: DeviceInfo = {
  model: Device.modelName ?? '',
  deviceName: Device.deviceName ?? Device.modelName ?? '',
  brand: Device.brand ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel ?? 0,
  applicationId: Application.applicationId ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
};

export const getDeviceId: GetDeviceId = async () => Application.getAndroidId() ?? '';

export const getDeviceState: GetDeviceState = async () => {
  // `BatteryState` is a numeric enum, so indexing it with a value gives the member's name: 2
  // becomes "CHARGING" and then "charging".
  const { batteryState, ...power } = await getPowerStateAsync();
  return {
    fontScale: PixelRatio.getFontScale(),
    freeDiskStorage: Paths.availableDiskSpace,
    powerState: { ...power, batteryState: BatteryState[batteryState].toLowerCase() },
  };
};

/**
 * A failed query counts as false.
 */
export const getIsLowRamDevice: GetIsLowRamDevice = () =>
  Device.hasPlatformFeatureAsync('android.hardware.ram.low').catch(() => false);
