export interface DeviceInfo {
  /** The model as its maker names it, e.g. "Pixel 8"; the browser's name in the browser. */
  model: string;
  /** The name that the owner gave the device, or the model where the system does not tell. */
  deviceName: string;
  /** The maker's name for its devices, e.g. "google". */
  brand: string;
  systemName: string;
  systemVersion: string;
  /** Android API level; 0 where there is none. */
  apiLevel: number;
  applicationId: string;
  appVersion: string;
  buildNumber: string;
}

/** An id that stays the same for this app on this device; "" when the system gives none. */
export type GetDeviceId = () => Promise<string>;

/** What changes while the app runs. A browser leaves out what it does not know. */
export interface DeviceState {
  fontScale: number;
  /** In bytes. */
  freeDiskStorage?: number;
  /** `batteryLevel` runs from 0 to 1. */
  powerState?: { batteryLevel: number; batteryState: string; lowPowerMode?: boolean };
}

export type GetDeviceState = () => Promise<DeviceState>;

/** Whether the system counts the device as short of memory; false when it does not tell. */
export type GetIsLowRamDevice = () => Promise<boolean>;
