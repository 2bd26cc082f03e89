export interface DeviceInfo {
  /** For example "Pixel 8". In the browser, the name of the browser. */
  model: string;
  /** The name that the user gave the device. If unknown, the model. */
  deviceName: string;
  /** For example "google". */
  brand: string;
  systemName: string;
  systemVersion: string;
  /** Android API level. 0 on other systems. */
  apiLevel: number;
  applicationId: string;
  appVersion: string;
  buildNumber: string;
}

/** An id that does not change for this app on this device. "" if the system has none. */
export type GetDeviceId = () => Promise<string>;

/** Values that change while the app runs. A browser omits unknown ones. */
export interface DeviceState {
  fontScale: number;
  /** Bytes. */
  freeDiskStorage?: number;
  /** `batteryLevel` is from 0 to 1. */
  powerState?: { batteryLevel: number; batteryState: string; lowPowerMode?: boolean };
}

export type GetDeviceState = () => Promise<DeviceState>;

/** Whether the system reports little memory. False if unknown. */
export type GetIsLowRamDevice = () => Promise<boolean>;
