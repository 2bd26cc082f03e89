import type { Locator } from 'playwright-core';

import { findButton } from './buttons';
import type { Texts } from './phone';
import { untilStill } from './untilStill';

/**
 * For a control of a sheet over a map, which may still be on its way up. A press that has to wait for it scrolls,
 * and that raises the sheet; a field that takes the focus too early raises nothing.
 */
export const untilRisen = (control: Locator): Promise<void> => untilStill(control, { isRisen: true });

/** Raises the sheet in that screen by its handle or arrow; over when it rests above. */
export async function raiseSheet(within: Locator, { common }: Texts): Promise<void> {
  const expand = findButton(within, common.expand);
  await untilRisen(expand);
  await expand.click();
  await untilRisen(findButton(within, common.collapse));
}
