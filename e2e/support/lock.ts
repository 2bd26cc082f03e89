import type { Page } from 'playwright-core';

const leaveAndReturn = (page: Page, meanwhile: string) =>
  page.evaluate(`{
    const turn = (state) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    turn('hidden');
    ${meanwhile}
    turn('visible');
  }`);

/** The owner leaves the app for a moment. */
export const comeBack = (page: Page) => leaveAndReturn(page, '');

/** The owner leaves the app for ten minutes, after which it is still unlocked. */
export const comeBackAfterMinutes = (page: Page) =>
  leaveAndReturn(page, 'const { now } = Date; Date.now = () => now() + 600_000;');

/** The owner leaves the app and comes back when the unlock has run out. */
export const comeBackLater = (page: Page) =>
  leaveAndReturn(page, "localStorage.setItem('general:pincodeAuth', '1');");

export const pressKeys = async (page: Page, digits: string) => {
  for (const digit of digits) await page.getByRole('button', { name: digit, exact: true }).tap();
};

/** Gets past the first lock, which asks for a new PIN: 2468. */
export async function createPin(page: Page): Promise<void> {
  await pressKeys(page, '2468');
  await page.getByText('Repeat a PIN').waitFor();
  await pressKeys(page, '2468');
}
