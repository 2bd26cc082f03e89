import { isBlocked, whenUnblocked } from '@/platform/uiBlockers';
import { wait } from '@/services/utils/wait';

import { waitForNavigationReady } from './gates';

/**
 * Runs a navigation that no screen asked for (a pressed push, a link, a start-up prompt)
 * once the app may navigate by itself. The turn of the event loop lets work that is already
 * queued go first, such as the start-up cover's reset of the stack; the lock may have come
 * in the meantime, hence the second look at the gate.
 */
export async function navigateFromOutside(navigate: () => void): Promise<void> {
  await waitForNavigationReady();
  do {
    await whenUnblocked();
    await wait(0);
  } while (isBlocked());
  navigate();
}
