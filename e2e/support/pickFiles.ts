import type { Page } from 'playwright-core';

type Files = Parameters<Page['setInputFiles']>[1];

/** Takes the entry of the action sheet that has just been opened, and hands the files to the chooser behind it. */
export async function pickFiles(page: Page, source: string, files: Files): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  // The sheet takes no press until it has risen, which a slow machine may show as standing still.
  const entry = page.getByText(source, { exact: true });
  await entry.waitFor();
  while (await entry.isVisible()) await entry.tap({ timeout: 1000 }).catch(() => undefined);
  await (await chooser).setFiles(files);
}
