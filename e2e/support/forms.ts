import type { Page } from 'playwright-core';

import type { Journey } from './phone';

/** A drop-down or the dealer's field, whose name begins with its label and goes on with its value. */
export const findPicker = (page: Page, label: string) =>
  page.getByRole('button', { name: new RegExp(`^${label}`) }).filter({ visible: true });

export async function choose(page: Page, label: string, option: string | RegExp) {
  await findPicker(page, label).click();
  await page.getByRole('dialog').getByText(option).first().click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

/** Waits for the dialog with these words, and closes it by "Close" or the named button. */
export async function closeDialog({ page, texts }: Journey, words: string, name = texts.common.close) {
  const shown = page.getByRole('dialog').filter({ hasText: words });
  await shown.getByRole('button', { name }).last().click();
  await shown.waitFor({ state: 'hidden' });
}
