import type { InternalAxiosRequestConfig } from 'axios';

import { DEVICE_UUID_HEADER_KEY } from '@/services/constants/protocol';
import { getMindboxDeviceUUID } from '@/services/marketing/mindbox';

/** Milliseconds that requests wait for the device id, once per start. */
const PATIENCE = 5000;

let deviceId: string | undefined;
let question: Promise<void> | undefined;
let patience: Promise<void> | undefined;

async function ask(): Promise<void> {
  try {
    deviceId = await getMindboxDeviceUUID();
  } catch {
    // The marketing service is none of the backend's business: requests go without the id.
  } finally {
    question = undefined;
  }
}

const startPatience = (answer: Promise<void>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, PATIENCE);
    void answer.then(() => {
      clearTimeout(timer);
      resolve();
    });
  });

/** Request step: the device id of the marketing service. */
export async function mindboxInterceptor(
  request: InternalAxiosRequestConfig,
): Promise<InternalAxiosRequestConfig> {
  if (!deviceId) {
    question ??= ask();
    patience ??= startPatience(question);
    await patience;
  }
  if (deviceId) request.headers.set(DEVICE_UUID_HEADER_KEY, deviceId);
  return request;
}
