import type { Locator, Page } from 'playwright-core';

/** Shows the newest toast that stays. */
export const findBanner = (page: Page): Locator => page.getByTestId('BANNER');
