export interface DeviceInfo {
  /** The model as its maker names it, e.g. "Pixel 8"; the browser's name in the browser. */
  model: string;
  /** The name that the owner gave the device, or the model where the system does not tell. */
  deviceName: string;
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
