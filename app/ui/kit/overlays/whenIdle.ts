/** Enough time for the transition to a new screen, but without a visible delay on a busy device. */
const MAX_DELAY_MS = 500;

/** Runs a task when the current work has ended, such as a screen transition or the handling of a touch. */
export function whenIdle(task: () => void): void {
  // Safari has no `requestIdleCallback`.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: MAX_DELAY_MS });
  else setTimeout(task, 0);
}
