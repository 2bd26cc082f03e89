/** Long enough for a screen to slide in, short enough not to look broken on a busy device. */
const LATEST = 500;

/** Runs a task once the work under way (a screen sliding in, a touch being handled) leaves room for it. */
export function whenIdle(task: () => void): void {
  // Not every browser has the idle callback.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: LATEST });
  else setTimeout(task, 0);
}
