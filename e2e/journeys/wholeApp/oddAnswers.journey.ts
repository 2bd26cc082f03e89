/*
 * Checks that three queries of the top bar fail on an unusable body despite status 200, while the
 * garage tab still opens without an error screen. The fault rules and the response waits are both
 * in place before the app opens, and the garage is visited once all three paths have answered
 * twice.
 */
import assert from 'node:assert/strict';

import { journey } from '../../support/journey';
import { signIn } from '../../support/signedIn';

/** Read at every start, for the top bar. */
const paths = ['/garage/v1/ServiceHistory', '/forms/v1/surveys/open', '/users/v1/contest/profile/victories'];

const oddBodies = {
  'a web page': '<!doctype html><title>Hotel Wi-Fi</title>',
  null: 'null',
  'an empty record': '{}',
};

for (const [name, body] of Object.entries(oddBodies)) {
  journey(`${name} with status 200 fails its query and nothing more`, async (app) => {
    const { page, open, control } = app;
    await signIn(app, { isUnlocked: true });
    // Only a query that has failed asks a second time.
    const secondAttempts = paths.map((path) => {
      // The counter belongs to one path, and the first answer only raises it to 1. The predicate
      // becomes true at 2, which is the answer to the retry.
      let count = 0;
      return page.waitForResponse((answer) => answer.url().includes(path) && ++count === 2);
    });
    for (const path of paths) await control('faults', { path, method: 'GET', status: 200, body });

    await open();
    await Promise.all(secondAttempts);
    await page.getByTestId('TAB_GARAGE').click();
    await page.waitForURL(/\/garage$/);
    assert.equal(await page.getByTestId('ERROR_SCREEN').count(), 0);
  });
}
