import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { TIMEOUT_MS } from './phone';

/** Added to the current time, because `pauseAt` needs a time in the future, also on a slow machine. */
const LEAD_MS = 120_000;
const STEP_MS = 50;

export const stopClock = async (page: Page): Promise<void> =>
  page.clock.pauseAt((await page.evaluate(() => Date.now())) + LEAD_MS);

/** Advances the stopped clock of the page step by step until the condition is true. */
export async function advanceClockUntil(page: Page, isMet: () => Promise<boolean>, name = String(isMet)) {
  const end = Date.now() + TIMEOUT_MS;
  while (!(await isMet())) {
    assert.ok(Date.now() < end, `${name} has not happened`);
    await page.clock.runFor(STEP_MS);
  }
}

/**
 * Waits for something that disappears by itself, like a toast, also on a slow machine. Stops the page's clock, calls
 * `cause` and advances the clock until the element is visible. The clock does not run during `look`. Needs
 * `page.clock.install()` before the app is opened.
 */
export async function waitForTransient(
  element: Locator,
  { cause, look }: { cause: () => Promise<unknown>; look?: () => Promise<unknown> },
): Promise<void> {
  const page = element.page();
  await stopClock(page);
  await cause();
  await advanceClockUntil(page, () => element.isVisible(), String(element));
  await look?.();
  await page.clock.resume();
}

/** The browser's Back button. Resolves when the app has received the event. */
export const pressBack = (page: Page): Promise<unknown> =>
  page.evaluate(`new Promise((resolve) => {
    addEventListener('popstate', () => resolve(), { once: true });
    history.back();
  })`);
