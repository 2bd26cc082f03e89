import type { InternalAxiosRequestConfig } from 'axios';

import { withTimeout } from '@/platform/withTimeout';
import { DEVICE_UUID_HEADER_KEY } from '@/services/constants/protocol';
import { getMindboxDeviceUUID } from '@/services/marketing/mindbox';

/** Requests wait for the device id only once after the start of the app, at most this long. */
const DEVICE_ID_TIMEOUT_MS = 5000;

let deviceId: string | undefined;
let pendingRequest: Promise<void> | undefined;
let firstWait: Promise<void> | undefined;

async function requestDeviceId(): Promise<void> {
  try {
    deviceId = await getMindboxDeviceUUID();
  } catch {
    // An error of the marketing service must not block backend requests: they are sent without the id.
  } finally {
    pendingRequest = undefined;
  }
}

/** Adds the device id of the marketing service. */
export async function mindboxInterceptor(
  request: InternalAxiosRequestConfig,
): Promise<InternalAxiosRequestConfig> {
  if (!deviceId) {
    pendingRequest ??= requestDeviceId();
    firstWait ??= withTimeout(pendingRequest, DEVICE_ID_TIMEOUT_MS, 'Device id').catch(() => undefined);
    await firstWait;
  }
  if (deviceId) request.headers.set(DEVICE_UUID_HEADER_KEY, deviceId);
  return request;
}
