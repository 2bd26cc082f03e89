import type { Page } from 'playwright-core';

/** Takes the network away or gives it back; over when the page knows of it. Until then a request may go either way. */
export async function setOnline(page: Page, isOnline: boolean): Promise<void> {
  await page.context().setOffline(!isOnline);
  await page.waitForFunction((expected) => navigator.onLine === expected, isOnline);
}
