import type { Page } from 'playwright-core';

/**
 * Mocks `Notification`, because a headless browser always denies the permission. Shown notifications can be tapped
 * with `tapPush`.
 */
export const mockNotifications = (page: Page) =>
  page.addInitScript(`{
    globalThis.shownNotifications = [];
    globalThis.Notification = class {
      static permission = 'granted';
      constructor() { shownNotifications.push(this); }
      close() {}
    };
  }`);

export const receivePush = async (page: Page, title: string, data: Record<string, string>) => {
  const detail = JSON.stringify({ id: title, data, display: { title } });
  await page.evaluate(`dispatchEvent(new CustomEvent('app-push-message', { detail: ${detail} }))`);
  await page.waitForFunction('shownNotifications.length > 0');
};

export const tapPush = (page: Page) => page.evaluate('shownNotifications.pop().onclick()');
