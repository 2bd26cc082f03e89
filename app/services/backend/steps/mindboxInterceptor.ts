import type { InternalAxiosRequestConfig } from 'axios';

import { DEVICE_UUID_HEADER_KEY } from '@/services/constants/protocol';
import { getMindboxDeviceUUID } from '@/services/marketing/mindbox';

/** Requests wait for the device id only once after the start of the app, at most this long. */
const DEVICE_ID_TIMEOUT_MS = 5000;

let deviceId: string | undefined;
let pendingRequest: Promise<void> | undefined;
let timeout: Promise<void> | undefined;

async function requestDeviceId(): Promise<void> {
  try {
    deviceId = await getMindboxDeviceUUID();
  } catch {
    // An error of the marketing service must not block backend requests: they are sent without the id.
  } finally {
    pendingRequest = undefined;
  }
}

const startTimeout = (request: Promise<void>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, DEVICE_ID_TIMEOUT_MS);
    void request.then(() => {
      clearTimeout(timer);
      resolve();
    });
  });

/** Adds the device id of the marketing service. */
export async function mindboxInterceptor(
  request: InternalAxiosRequestConfig,
): Promise<InternalAxiosRequestConfig> {
  if (!deviceId) {
    pendingRequest ??= requestDeviceId();
    timeout ??= startTimeout(pendingRequest);
    await timeout;
  }
  if (deviceId) request.headers.set(DEVICE_UUID_HEADER_KEY, deviceId);
  return request;
}
