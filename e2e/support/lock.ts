import type { Page } from 'playwright-core';

const leaveAndReturn = (page: Page, meanwhile: string) =>
  page.evaluate(`{
    const setVisibility = (state) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    setVisibility('hidden');
    ${meanwhile}
    setVisibility('visible');
  }`);

/** Sends the app to the background for a moment. */
export const returnToApp = (page: Page) => leaveAndReturn(page, '');

/** Sends the app to the background for ten minutes, after which it is still unlocked. */
export const returnAfterTenMinutes = (page: Page) =>
  leaveAndReturn(page, 'const { now } = Date; Date.now = () => now() + 600_000;');

/** Sends the app to the background until it must be unlocked again. */
export const returnWhenLocked = (page: Page) =>
  leaveAndReturn(page, "localStorage.setItem('general:pincodeAuth', '1');");

export const pressKeys = async (page: Page, digits: string) => {
  for (const digit of digits) await page.getByRole('button', { name: digit, exact: true }).tap();
};

/** Sets the PIN 2468 at the first start. */
export async function createPin(page: Page): Promise<void> {
  await pressKeys(page, '2468');
  await page.getByText('Repeat a PIN').waitFor();
  await pressKeys(page, '2468');
}
