import type { Locator } from 'playwright-core';

import type { Journey } from './phone';
import { startAt } from './startAt';

/** Starts the app at the gallery, opens a section and brings a piece of it to the middle of the screen. */
export async function openInGallery(app: Journey, section: string, testId: string): Promise<Locator> {
  await startAt(app, 'Test', { screen: 'Gallery' });
  await app.page.getByRole('button', { name: section, exact: true }).click();
  const piece = app.page.getByTestId(testId);
  // Waits until it has its place.
  await piece.scrollIntoViewIfNeeded();
  await piece.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  return piece;
}
