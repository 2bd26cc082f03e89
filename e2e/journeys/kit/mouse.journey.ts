/*
 * Drags horizontal rows with the mouse and compares the left edges of their items before and
 * after. Rows of cars and stickers settle on an item, so their checks wait for a neighbour's old
 * position, while the row of filters is expected to follow the pointer exactly.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { getMiddle } from '../../support/fingers';
import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { getRouteName, openRoute, startAt } from '../../support/startAt';

/**
 * A negative distance drags to the left. The steps in between give the page a series of moves, as
 * a hand would, rather than one jump.
 */
async function drag(target: Locator, distance: number): Promise<void> {
  const { mouse } = target.page();
  await target.scrollIntoViewIfNeeded();
  const { x, y } = await getMiddle(target);
  await mouse.move(x, y);
  await mouse.down();
  await mouse.move(x + distance, y, { steps: 10 });
  await mouse.up();
}

const getX = async (target: Locator) => Math.round((await target.boundingBox())!.x);

journey('a mouse can drag the rows of cars, stickers and filters', async (app) => {
  const { page, texts } = app;
  await startAt(app, 'Garage');
  const cars = page.getByTestId('CAR_CARD');
  await cars.nth(1).waitFor();
  const [first, second] = [await getX(cars.first()), await getX(cars.nth(1))];
  // Drag the picture, because browsers start their own drag and drop on images.
  await drag(cars.first().locator('img').first(), -150);
  await retryUntilPasses(async () => assert.equal(await getX(cars.nth(1)), first));
  await drag(cars.nth(1).locator('img').first(), 150);
  await retryUntilPasses(async () => assert.equal(await getX(cars.nth(1)), second));
  // A drag that also counted as a click could have opened another screen.
  assert.equal(await getRouteName(page), 'Garage');

  await openRoute(page, 'CarPaint');
  const stickers = page.getByTestId('CAR_PAINT_SCREEN').getByRole('checkbox');
  await stickers.nth(2).waitFor();
  const start = await getX(stickers.first());
  await drag(stickers.nth(1).locator('img').first(), -130);
  await retryUntilPasses(async () => assert.equal(await getX(stickers.nth(1)), start));

  await openRoute(page, 'Notifications');
  const chip = page.getByText(texts.notifications.filterLabels.contests, { exact: true });
  await chip.waitFor();
  const chipStart = await getX(chip);
  await drag(chip, -100);
  // No retry is needed, as this row stays where the mouse let go: a chip at 240 must be at 140.
  assert.equal(await getX(chip), chipStart - 100);
});
