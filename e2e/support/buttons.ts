import type { Locator } from 'playwright-core';

/** A button that shows its spinner ignores presses, yet is not disabled: a press would not wait for it. */
export const whenFree = (button: Locator): Locator =>
  button.and(button.page().locator(':not([aria-busy="true"])'));
