import type { Locator, Page } from 'playwright-core';

/** A button with a spinner ignores taps but is not disabled, so Playwright would not wait for it. */
export const whenNotBusy = (button: Locator): Locator =>
  button.and(button.page().locator(':not([aria-busy="true"])'));

/** Matches the whole name, not a part of it. */
export const findButton = (within: Page | Locator, name: string): Locator =>
  within.getByRole('button', { name, exact: true });

/** A form validates its fields shortly after a change, so its button is not disabled at once. */
export const untilDisabled = (button: Locator): Promise<void> =>
  button.and(button.page().locator(':disabled, [aria-disabled="true"]')).waitFor();
