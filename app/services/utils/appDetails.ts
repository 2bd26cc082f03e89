/*
 * Gives the app version and build number from the platform's device information.
 */
import { deviceInfo } from '@/platform/deviceInfo';

export const getAppVersion = (): string => deviceInfo.appVersion;

/**
 * Holds no React state and returns a new object on each call, so use its fields, not the object,
 * as effect dependencies.
 */
export const useAppDetails = () => ({
  appVersion: deviceInfo.appVersion,
  buildNumber: deviceInfo.buildNumber,
});
