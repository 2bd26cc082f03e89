import type { Page } from 'playwright-core';

type Files = Parameters<Page['setInputFiles']>[1];

/** Taps an entry of an action sheet, and selects the files in the file chooser that it opens. */
export async function pickFiles(page: Page, source: string, files: Files): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  // The sheet ignores taps while it is opening. On a slow machine, Playwright may not notice the animation.
  const entry = page.getByText(source, { exact: true });
  await entry.waitFor();
  while (await entry.isVisible()) await entry.tap({ timeout: 1000 }).catch(() => undefined);
  await (await chooser).setFiles(files);
}
