import { setTimeout } from 'node:timers/promises';

import { TIMEOUT_MS } from './phone';

const STEP = 50;

/**
 * Looks at the page or the sandbox until what it asserts holds. The app may still be on its way there, so a single
 * look is for what must hold in that very moment.
 */
export async function retryUntilPasses(look: () => Promise<void>): Promise<void> {
  const end = Date.now() + TIMEOUT_MS;
  for (;;) {
    try {
      return await look();
    } catch (failure) {
      if (Date.now() > end) throw failure;
    }
    await setTimeout(STEP);
  }
}
