import { type Blocker, isBlocked, whenUnblocked } from '@/platform/uiBlockers';
import { wait } from '@/services/utils/wait';

import { waitForNavigationReady } from './gates';

/**
 * Navigates for a tapped push, a link or a start-up prompt: waits until none of these blocks the screens, by default
 * until nothing does. `wait(0)` lets queued work run first, such as the reset of the stack after the start-up. The app
 * may be locked meanwhile, so the loop checks again.
 */
export async function navigateWhenUnblocked(navigate: () => void, ...by: Blocker[]): Promise<void> {
  await waitForNavigationReady();
  do {
    await whenUnblocked(...by);
    await wait(0);
  } while (isBlocked(...by));
  navigate();
}
