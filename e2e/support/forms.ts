import type { Page } from 'playwright-core';

import type { Journey } from './phone';

/** Finds a dropdown or the dealer field. Its accessible name is the label followed by the value. */
export const findPicker = (page: Page, label: string) =>
  page.getByRole('button', { name: new RegExp(`^${label}`) }).filter({ visible: true });

export async function choose(page: Page, label: string, option: string | RegExp) {
  await findPicker(page, label).click();
  await page.getByRole('dialog').getByText(option).first().click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

/** Waits for the dialog that contains `words`, and taps "Close" or the button called `name`. */
export async function closeDialog({ page, texts }: Journey, words: string, name = texts.common.close) {
  const shown = page.getByRole('dialog').filter({ hasText: words });
  await shown.getByRole('button', { name }).last().click();
  await shown.waitFor({ state: 'hidden' });
}
