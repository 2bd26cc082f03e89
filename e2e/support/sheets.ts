import type { Locator } from 'playwright-core';

import { findButton } from './buttons';
import type { Texts } from './phone';
import { untilStill } from './untilStill';

/**
 * Waits until a control of a sheet over a map is visible and does not move. Otherwise Playwright would scroll to it,
 * which expands the sheet, or a field would get the focus too early, which does not expand it.
 */
export const untilRisen = (control: Locator): Promise<void> => untilStill(control, { mustBeVisible: true });

/** Expands the sheet with its "Expand" button and waits for the end of the animation. */
export async function raiseSheet(within: Locator, { common }: Texts): Promise<void> {
  const expand = findButton(within, common.expand);
  await untilRisen(expand);
  await expand.click();
  await untilRisen(findButton(within, common.collapse));
}
