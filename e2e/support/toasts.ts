import type { Locator, Page } from 'playwright-core';

/** Shows the latest toast that does not disappear by itself. */
export const findBanner = (page: Page): Locator => page.getByTestId('BANNER');
