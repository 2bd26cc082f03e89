/*
 * Runs two kinds of journeys against bad answers at the start of the app. The first kind, one
 * journey per malformed body, sets a fault rule for three paths before the app opens and takes a
 * second response from the same path as proof that the query failed. The last journey instead lets
 * real responses through the browser's routing and damages them there, so its routes must exist
 * before `startAt`. Both kinds end by asserting that no error screen is present.
 */
import assert from 'node:assert/strict';

import { journey } from '../../support/journey';
import type { Journey } from '../../support/phone';
import { signIn } from '../../support/signedIn';
import { startAt } from '../../support/startAt';

/** Requested at every start for the top bar. */
const paths = ['/garage/v1/ServiceHistory', '/forms/v1/surveys/open', '/users/v1/contest/profile/victories'];

const malformedBodies = {
  'a web page': '<!doctype html><title>Hotel Wi-Fi</title>',
  null: 'null',
  'an empty object': '{}',
};

for (const [name, body] of Object.entries(malformedBodies)) {
  journey(`${name} with status 200 fails its query, and the app still works`, async (app) => {
    const { page, open, control } = app;
    await signIn(app, { isUnlocked: true });
    // Only a failed query sends a second request.
    const secondAttempts = paths.map((path) => {
      // Each path has its own counter. `&&` stops before the increment when the URL does not
      // match, so other responses leave the count alone and the second match resolves the wait.
      // The waits are created before `open()`, otherwise early responses would be missed.
      let count = 0;
      return page.waitForResponse((response) => response.url().includes(path) && ++count === 2);
    });
    for (const path of paths) await control('faults', { path, method: 'GET', status: 200, body });

    await open();
    await Promise.all(secondAttempts);
    await page.getByTestId('TAB_GARAGE').click();
    await page.waitForURL(/\/garage$/);
    assert.equal(await page.getByTestId('ERROR_SCREEN').count(), 0);
  });
}

type Row = Record<string, unknown>;

/** Changes fields of the first row in a response (undefined removes a field), and adds a null row after it. */
const damageFirstRow = ({ page }: Journey, path: string, damage: Row) =>
  page.route(
    (url) => url.pathname === path,
    async (route) => {
      // Requests with another method to the same path, such as one that creates a row, pass
      // through unchanged.
      if (route.request().method() !== 'GET') return route.continue();
      const response = await route.fetch();
      const body = (await response.json()) as { data: Row[] };
      // With `{ vin: undefined }`, the rows `[a, b]` become `[a without vin, null, b]`, because
      // JSON leaves out undefined fields. An empty list stays empty, so the damage needs at least
      // one row to have an effect.
      body.data = body.data.flatMap((row, index) => (index === 0 ? [{ ...row, ...damage }, null!] : [row]));
      return route.fulfill({ response, json: body });
    },
  );

journey('all tabs open although the responses at the start contain malformed rows', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  // The card of this contest throws while rendering, and is left out.
  expectConsoleErrors(/failed to render|is not a function/);
  await damageFirstRow(app, '/content/v1/publications', { publishedAt: 7 });
  await damageFirstRow(app, '/users/v1/contest', { dateEnd: 7, tags: {} });
  await damageFirstRow(app, '/users/v1/external/cars', { vin: undefined });
  await startAt(app, 'News');
  for (const tab of ['NEWS', 'COMMUNITY', 'GARAGE', 'SHOP', 'PROFILE']) {
    await page.getByTestId(`TAB_${tab}`).click();
    await page.getByTestId(`${tab}_SCREEN`).filter({ visible: true }).waitFor();
  }
  assert.equal(await page.getByTestId('ERROR_SCREEN').count(), 0);
  // The damaged car must not lead to a registration without a VIN. The text 'undefined' is checked
  // too, since that is what a missing value becomes when it is put into a string.
  const registered = await control<{ body: Row }[]>('requests?operation=userCarControllerCreate');
  assert.deepEqual(
    registered.filter(({ body }) => !body.vin || body.vin === 'undefined'),
    [],
  );
});
