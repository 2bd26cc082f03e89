import type { Locator } from 'playwright-core';

import type { Journey } from './phone';
import { startAt } from './startAt';
import { untilStill } from './untilStill';

/** Opens a section of the component gallery and scrolls the component to the middle of the screen. */
export async function openInGallery(app: Journey, section: string, testId: string): Promise<Locator> {
  await startAt(app, 'Test', { screen: 'Gallery' });
  await app.page.getByRole('button', { name: section, exact: true }).click();
  const component = app.page.getByTestId(testId);
  // Until the section has expanded, the next one covers the component and the page is too short to scroll.
  await app.page.waitForFunction(
    (element) => {
      const wrapper = element!.closest('[data-testid="GALLERY_SECTION"]')!.parentElement!.parentElement!;
      const end =
        wrapper.nextElementSibling?.getBoundingClientRect().top ?? wrapper.getBoundingClientRect().bottom;
      return end >= element!.getBoundingClientRect().bottom;
    },
    await component.elementHandle(),
  );
  await untilStill(component);
  await component.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await untilStill(component);
  return component;
}
