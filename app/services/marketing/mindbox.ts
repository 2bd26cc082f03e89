import { getMarketingDeviceId, runMarketingOperation, startMarketing } from '@/platform/marketing';
import { buildConfig } from '@/services/config/buildConfig';
import { IS_DEV } from '@/services/constants/flags';
import { aLogger } from '@/services/logger/aLogger';
import { createGate } from '@/services/utils/createGate';

import type { MindboxOperationsEnum } from './MindboxOperationsEnum';

/** Opened when the initialization has ended, even if it has failed. */
const started = createGate();

let deviceId: Promise<string> | undefined;

export async function initializeMindbox(): Promise<void> {
  const config = {
    host: buildConfig.REACT_MINDBOX_API_DOMAIN,
    endpointId: buildConfig.REACT_MINDBOX_ENDPOINT_ID || buildConfig.DEV_ANDROID_MINDBOX_ENDPOINT_ID,
  };
  try {
    await startMarketing(config);
  } catch (failure) {
    aLogger.error(failure, 'Error on mindbox initialization', config);
  } finally {
    started.open();
  }
}

/** The marketing platform's id of this device. Waits for the initialization without a timeout. */
export async function getMindboxDeviceUUID(): Promise<string> {
  await started.wait();
  deviceId ??= getMarketingDeviceId();
  try {
    return await deviceId;
  } catch (failure) {
    deviceId = undefined;
    throw failure;
  }
}

/** Reports a user's action, except in development builds. Resolves to false if it was not accepted. */
export async function executeMindboxOperation(
  name: MindboxOperationsEnum,
  body: object = {},
): Promise<boolean> {
  if (IS_DEV) return false;
  await started.wait();
  return runMarketingOperation(name, body);
}
