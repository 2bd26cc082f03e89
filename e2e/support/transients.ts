import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { TIMEOUT_MS } from './phone';

/** No journey lasts so long: the moment at which the clock is to stop cannot have passed. */
const LEAD = 120_000;
const STEP = 50;

export const stopClock = async (page: Page): Promise<void> =>
  page.clock.pauseAt((await page.evaluate(() => Date.now())) + LEAD);

/** Turns the page's clock, which stands, step by step until something has come about. */
export async function turnClockUntil(page: Page, hasCome: () => Promise<boolean>, name = String(hasCome)) {
  const end = Date.now() + TIMEOUT_MS;
  while (!(await hasCome())) {
    assert.ok(Date.now() < end, `${name} has not come`);
    await page.clock.runFor(STEP);
  }
}

/**
 * Catches a sight that goes by itself (a toast, the greeting) however slow the machine is. The page's clock,
 * installed before the app was opened, is turned step by step from `cause` until the sight is there, and
 * stands during `look`.
 */
export async function waitForTransient(
  sight: Locator,
  { cause, look }: { cause: () => Promise<unknown>; look?: () => Promise<unknown> },
): Promise<void> {
  const page = sight.page();
  await stopClock(page);
  await cause();
  await turnClockUntil(page, () => sight.isVisible(), String(sight));
  await look?.();
  await page.clock.resume();
}

/** The browser's Back; over when the app has heard of it. */
export const pressBack = (page: Page): Promise<unknown> =>
  page.evaluate(`new Promise((resolve) => {
    addEventListener('popstate', () => resolve(), { once: true });
    history.back();
  })`);
