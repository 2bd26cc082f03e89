import { reportToSandbox } from '../sandboxReport';
import { getMarketingDeviceId } from './deviceId';
import type { RunMarketingOperation, StartMarketing } from './types';

export { getMarketingDeviceId } from './deviceId';
export { readMarketingTap } from './readMarketingTap';

let isStarted = false;

export const startMarketing: StartMarketing = async () => {
  isStarted = true;
  await getMarketingDeviceId();
};

export const runMarketingOperation: RunMarketingOperation = async (name, body) => {
  if (!isStarted) return false;
  const deviceId = await getMarketingDeviceId();
  await reportToSandbox('marketing', { deviceId, operation: name, body });
  return true;
};
