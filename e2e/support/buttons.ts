import type { Locator, Page } from 'playwright-core';

/** A button that shows its spinner ignores presses, yet is not disabled: a press would not wait for it. */
export const whenFree = (button: Locator): Locator =>
  button.and(button.page().locator(':not([aria-busy="true"])'));

/** The button with this very name, not those whose name only holds it. */
export const findButton = (within: Page | Locator, name: string): Locator =>
  within.getByRole('button', { name, exact: true });

/** A form judges its fields a moment after they have changed. */
export const untilDisabled = (button: Locator): Promise<void> =>
  button.and(button.page().locator(':disabled, [aria-disabled="true"]')).waitFor();
