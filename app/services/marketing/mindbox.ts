import { getMarketingDeviceId, runMarketingOperation, startMarketing } from '@/platform/marketing';
import { buildConfig } from '@/services/config/buildConfig';
import { IS_DEV } from '@/services/constants/flags';
import { aLogger } from '@/services/logger/aLogger';

import type { MindboxOperationsEnum } from './MindboxOperationsEnum';

let open: () => void;
/** Everybody waits here until the first start has ended, well or not. */
const started = new Promise<void>((resolve) => {
  open = resolve;
});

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
    open();
  }
}

/** The id by which the marketing platform knows this device. Waits for the start, however long that takes. */
export async function getMindboxDeviceUUID(): Promise<string> {
  await started;
  deviceId ??= getMarketingDeviceId();
  try {
    return await deviceId;
  } catch (failure) {
    deviceId = undefined;
    throw failure;
  }
}

/** Tells the marketing platform what the user did; development builds stay silent. False when it was not taken. */
export async function executeMindboxOperation(
  name: MindboxOperationsEnum,
  body: object = {},
): Promise<boolean> {
  if (IS_DEV) return false;
  await started;
  return runMarketingOperation(name, body);
}
