import type { Page } from 'playwright-core';

/** Resolves when the page has noticed the change. Before that, a request could either succeed or fail. */
export async function setOnline(page: Page, isOnline: boolean): Promise<void> {
  await page.context().setOffline(!isOnline);
  await page.waitForFunction((expected) => navigator.onLine === expected, isOnline);
}
