import { getMarketingDeviceId } from './deviceId';
import type { MarketingConfig, RunMarketingOperation, StartMarketing } from './types';

export { getMarketingDeviceId } from './deviceId';
export { readMarketingTap } from './readMarketingTap';

const RESPONSE_TIMEOUT_MS = 15_000;

// Plain HTTP requests, because the platform's package cannot be built with the current Gradle version.
let config: MarketingConfig | undefined;

export const startMarketing: StartMarketing = async (given) => {
  config = given.host && given.endpointId ? given : undefined;
  await getMarketingDeviceId();
};

export const runMarketingOperation: RunMarketingOperation = async (name, body) => {
  if (!config) return false;
  const query = new URLSearchParams({
    endpointId: config.endpointId,
    operation: name,
    deviceUUID: await getMarketingDeviceId(),
  });
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), RESPONSE_TIMEOUT_MS);
  try {
    const response = await fetch(`https://${config.host}/v3/operations/async?${query}`, {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json; charset=utf-8' },
      body: JSON.stringify(body),
      credentials: 'omit',
      signal: stop.signal,
    });
    return response.ok;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
};
