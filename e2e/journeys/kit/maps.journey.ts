/*
 * Drives the gallery's sheets and maps with real input events and checks where they come to rest.
 * The drag helpers send the same path as touch or as mouse events, so one loop can test both.
 * Positions are taken from bounding boxes, which is why the journeys wait for stillness before
 * they measure or press at coordinates. Each step starts from the state that the previous one
 * left, so their order matters.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { openInGallery } from '../../support/gallery';
import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { untilStill } from '../../support/untilStill';

/**
 * Drags run along this vertical line, in equal steps. From 100 to 460 a finger moves 30 px per
 * step.
 */
const X = 200;
const STEPS = 12;

/**
 * Stops the drag before the finger lifts. Otherwise its measured velocity decides where the sheet goes, and on a
 * busy machine that velocity can even have the wrong direction.
 */
const pause = (page: Page) => page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 100)));

/**
 * Playwright's own touchscreen can only tap, so the touches go through a DevTools session, which
 * needs a Chromium browser.
 */
async function dragByFinger(page: Page, from: number, to: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: X, y: from }] });
  for (let step = 1; step <= STEPS; step += 1) {
    const y = from + ((to - from) * step) / STEPS;
    await session.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: X, y }] });
  }
  await pause(page);
  // One more pixel after the pause makes the latest movement a slow one, so the release does not
  // count as a fling.
  await session.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: X, y: to + 1 }] });
  // The protocol expects an empty list of points when the last finger lifts.
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

async function dragByMouse(page: Page, from: number, to: number) {
  await page.mouse.move(X, from);
  await page.mouse.down();
  await page.mouse.move(X, to, { steps: STEPS });
  await pause(page);
  await page.mouse.move(X, to + 1);
  await page.mouse.up();
}

journey('a sheet can be dragged by finger and mouse, and closes while a card is open', async (app) => {
  const { page } = app;
  const stage = await openInGallery(app, 'Sheets with snap points', 'GALLERY.SHEET_STAGE');
  // The text names the snap point, and the wait for stillness covers the movement towards it.
  // Index -1 stands for a closed sheet, whose input stays in the document and can still be
  // located.
  const restAt = async (index: number) => {
    await page.getByText(`A sheet at snap point ${index};`).waitFor();
    await untilStill(stage.locator('input').first());
  };
  const card = page.getByTestId('GALLERY.SHEET_CARD');
  await restAt(0);
  await stage.getByRole('button', { name: 'Expand' }).click();
  await restAt(2);
  const { y: top, height } = (await stage.boundingBox())!;
  // Stays 16 px inside the stage, so that the upward drag can begin on it. A stage at 100 with a
  // height of 700 gives 784.
  const bottom = top + height - 16;

  // Each round goes down to snap point 0 and back to 2, so the mouse starts from the same state as
  // the finger.
  for (const drag of [dragByFinger, dragByMouse]) {
    // Both drags begin on a row of the list.
    await drag(page, top + 140, bottom);
    await restAt(0);
    await drag(page, bottom, top + 130);
    await restAt(2);
    assert.equal(await card.count(), 0, 'a drag must not count as a tap on a row');
  }

  await stage.getByRole('button', { name: 'Place 3', exact: true }).click();
  await restAt(-1);
  // `getByRole` skips elements that are hidden from the accessibility tree, so a count of zero is
  // the proof, although the input itself still exists.
  assert.equal(
    await stage.getByRole('textbox').count(),
    0,
    'a closed sheet must be hidden from screen readers',
  );
  await card.getByRole('button', { name: 'Dismiss' }).click();
  await card.waitFor({ state: 'detached' });
  await restAt(0);

  await stage.getByRole('button', { name: 'Expand' }).click();
  await restAt(2);
  await stage.getByRole('button', { name: 'Place 3', exact: true }).click();
  await restAt(-1);
  await stage.getByRole('button', { name: 'Hide' }).hover();
  // Pulls the card from its top edge to below the stage. The sheet coming back to snap point 0
  // shows that the card has closed.
  await dragByMouse(page, (await card.boundingBox())!.y, bottom + 100);
  await restAt(0);
});

journey(
  'clusters split down to markers at the same position, and a tap on a marker is not a tap on the map',
  async (app) => {
    const { page } = app;
    const map = await openInGallery(app, 'Clustered map', 'GALLERY.CLUSTERED_MAP');
    const marker = (number: number) => map.getByRole('button', { name: `Point ${number}`, exact: true });
    await marker(10).waitFor();
    assert.ok((await map.getByRole('button').count()) < 150, 'markers outside the view must not render');

    // Clusters are named by a number alone. `exact` is needed because a plain 4 would also match
    // names such as Point 4. Opening the 4 reveals a 2, and opening that reveals the single
    // markers.
    await map.getByRole('button', { name: '4', exact: true }).click();
    await map.getByRole('button', { name: '2', exact: true }).click();
    await marker(2).press('Enter');
    await page.getByText('chosen: Point 2').waitFor();
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({ latitude: 55.7545, longitude: 37.6235 });
    await map.locator('.map-own-position').waitFor();
    await page.getByRole('button', { name: 'My location' }).click();
    await marker(1).click();
    await page.getByText('chosen: Point 1').waitFor();

    // The position counts from the top left corner of the map. A click there clears the choice,
    // which the click on the marker before must not do.
    await map.click({ position: { x: 40, y: 40 } });
    await page.getByText('chosen: none').waitFor();
  },
);

journey('a map whose style fails to load still shows a trip, and its segments can be tapped', async (app) => {
  const { page, control } = app;
  app.expectConsoleErrors(/status of 503.*\/map\//);
  // The fault has to be in place before the gallery opens, or the style could load.
  await control('faults', { path: '/map/*', status: 503 });
  const map = await openInGallery(app, 'Shapes on maps', 'GALLERY.SHAPES_MAP');
  const [start, end] = ['Start', 'End'].map((word) => map.getByRole('img', { name: `${word} of the trip` }));

  // Start must lie more than 50 px to the right of End. On a map zoomed too far out the two would
  // nearly coincide: 300 and 180 pass, 300 and 290 do not.
  await retryUntilPasses(async () => {
    const [from, to] = [(await start!.boundingBox())!, (await end!.boundingBox())!];
    assert.ok(
      from.x - to.x > 50,
      'the map must show the whole trip, although this was requested before the map loaded',
    );
  });
  await untilStill(start!);
  const from = (await start!.boundingBox())!;
  // Clicks a point instead of the element, so the press lands on whatever is on top there. Either
  // of the first two segments may answer.
  await page.mouse.click(from.x + from.width / 2, from.y + from.height / 2);
  await page.getByText(/pressed: [01]$/).waitFor();
});
