import type { Page } from 'playwright-core';

import { findButton } from './buttons';

/** Takes what a toast offers. One that stays shrinks to a line by itself, and a press makes it whole again. */
export async function acceptOffer(page: Page, message: string, offer: string): Promise<void> {
  const toasts = page.getByTestId('TOASTS');
  const button = toasts.getByTestId(offer);
  const line = findButton(toasts, message);
  const either = button.or(line).first();
  await either.waitFor();
  while (await either.isVisible()) {
    if (await line.isVisible()) await line.click({ timeout: 2000 }).catch(() => undefined);
    await button.click({ timeout: 2000 }).catch(() => undefined);
  }
}
