import type { Locator } from 'playwright-core';

import type { Journey } from './phone';
import { startAt } from './startAt';
import { untilStill } from './untilStill';

/** Starts the app at the gallery, opens a section and brings a piece of it to rest in the middle of the screen. */
export async function openInGallery(app: Journey, section: string, testId: string): Promise<Locator> {
  await startAt(app, 'Test', { screen: 'Gallery' });
  await app.page.getByRole('button', { name: section, exact: true }).click();
  const piece = app.page.getByTestId(testId);
  // Until the section has unfolded, what follows it lies over the piece and the page is too short to scroll.
  await app.page.waitForFunction(
    (element) => {
      const whole = element!.closest('[data-testid="GALLERY_SECTION"]')!.parentElement!.parentElement!;
      const end =
        whole.nextElementSibling?.getBoundingClientRect().top ?? whole.getBoundingClientRect().bottom;
      return end >= element!.getBoundingClientRect().bottom;
    },
    await piece.elementHandle(),
  );
  await untilStill(piece);
  await piece.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await untilStill(piece);
  return piece;
}
