import { setTimeout } from 'node:timers/promises';

import { TIMEOUT_MS } from './phone';

const INTERVAL_MS = 50;

/**
 * Repeats assertions until they pass, because the app may need time to get there. Assert without it what must be true
 * immediately.
 */
export async function retryUntilPasses(check: () => Promise<void>): Promise<void> {
  const end = Date.now() + TIMEOUT_MS;
  for (;;) {
    try {
      return await check();
    } catch (failure) {
      if (Date.now() > end) throw failure;
    }
    await setTimeout(INTERVAL_MS);
  }
}
