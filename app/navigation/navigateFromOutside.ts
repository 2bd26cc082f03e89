import { isAutoNavigationAllowed, waitForAutoNavigationAllowed, waitForNavigationReady } from './gates';

const nextTurn = () => new Promise<void>((resolve) => setTimeout(resolve, 0));

/**
 * Runs a navigation that no screen asked for (a pressed push, a link, a start-up prompt)
 * once the app may navigate by itself. The turn of the event loop lets work that is already
 * queued go first, such as the start-up cover's reset of the stack; the lock may have come
 * in the meantime, hence the second look at the gate.
 */
export async function navigateFromOutside(navigate: () => void): Promise<void> {
  await waitForNavigationReady();
  do {
    await waitForAutoNavigationAllowed();
    await nextTurn();
  } while (!isAutoNavigationAllowed());
  navigate();
}
