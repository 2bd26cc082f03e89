import { getMarketingDeviceId } from './deviceId';
import type { MarketingConfig, RunMarketingOperation, StartMarketing } from './types';

export { getMarketingDeviceId } from './deviceId';
export { readMarketingPress } from './pressedPush';

const ANSWER_LIMIT = 15_000;

// The platform's own package does not build with today's Gradle; its HTTP interface takes the same operations.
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
  const timer = setTimeout(() => stop.abort(), ANSWER_LIMIT);
  try {
    const answer = await fetch(`https://${config.host}/v3/operations/async?${query}`, {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json; charset=utf-8' },
      body: JSON.stringify(body),
      credentials: 'omit',
      signal: stop.signal,
    });
    return answer.ok;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
};
