/*
 * Checks that browser tabs sharing one storage agree on who is signed in. Both journeys start the
 * app in `page` and add a second tab in the same context with `openTab`. One changes the user in
 * the first tab and watches the second follow, using the tokens it sends as evidence. The other
 * takes both tabs offline, lets the token expire and brings them back together.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { policies } from '@sandbox/data/policies';
import { type User, users } from '@sandbox/data/users';

import { communityProfileOfGuest, garageOfGuest, journey } from '../../support/journey';
import { createPin } from '../../support/lock';
import { createApiCallerAs } from '../../support/signedIn';
import { openRoute, startAt } from '../../support/startAt';

const [vera, gleb] = users as [User, User];

/**
 * The new page belongs to the same browser context and so shares local storage and the session
 * with the given one. It resolves when the tab bar exists and the start cover is gone. The tab bar
 * needs to be attached but not visible, since another screen may lie over it.
 */
async function openTab(page: Page): Promise<Page> {
  const tab = await page.context().newPage();
  // Each wait may include a whole start of the app.
  tab.setDefaultTimeout(60_000);
  await tab.goto(new URL('/', page.url()).href);
  await tab.getByTestId('TAB_NEWS').waitFor({ state: 'attached' });
  await tab.getByTestId('BOOTSTRAP_COVER').waitFor({ state: 'detached' });
  return tab;
}

/** Collects the ids of the users whose tokens the tab sends. */
function recordSenders(tab: Page): Set<string> {
  const senders = new Set<string>();
  tab.on('request', (request) => {
    // The middle part of the token, between the first and second dot, holds the claims. Requests
    // without an authorization header give undefined here and are skipped.
    const claims = request.headers().authorization?.split('.')[1];
    if (claims) senders.add((JSON.parse(atob(claims)) as { sub: string }).sub);
  });
  return senders;
}

journey(
  'a second browser tab follows when another user signs in, and when that user signs out',
  async (app) => {
    const { page } = app;
    app.expectConsoleErrors(communityProfileOfGuest, garageOfGuest);
    await startAt(app, 'Profile');
    const callApi = await createApiCallerAs(app, gleb);
    // Gleb accepts the policies in advance, so no consent is left to ask for when he signs in.
    await Promise.all(policies.map(({ id }) => callApi(`/users/v1/data-policy/${id}`, {})));
    const tab = await openTab(page);
    await openRoute(tab, 'Profile');
    await tab.getByText(vera.lastName).first().waitFor();

    await openRoute(page, 'LoginByPhone');
    await page.getByTestId('PHONE_INPUT').fill(gleb.phone);
    await page.getByTestId('PASSWORD_INPUT').fill(gleb.password);
    await page.keyboard.press('Enter');
    for (const place of [page, tab]) await place.getByText(`${gleb.firstName}!\nCreate a PIN`).waitFor();
    // Recording starts after the second tab has greeted gleb. Earlier requests with vera's token
    // are legitimate and must not count.
    const senders = recordSenders(tab);
    await createPin(page);
    // The PIN was created in the first tab, so this tab does not ask for one.
    await tab.getByTestId('PIN_INPUT').waitFor({ state: 'detached' });
    await openRoute(tab, 'Profile');
    await tab.getByText(gleb.lastName).first().waitFor();
    // Exactly one sender is expected: a request still signed for vera would add a second id, and
    // no signed request would leave the list empty.
    assert.deepEqual([...senders], [gleb.id]);

    await openRoute(page, 'Logout');
    await tab.getByTestId('ONBOARDING_SCREEN').waitFor();
    assert.equal(await tab.getByText(gleb.lastName).count(), 0);
  },
  // The journey includes four starts of the app.
  { timeout: 240_000 },
);

journey('two browser tabs that come back online together both keep the session', async (app) => {
  const { page, control } = app;
  app.expectConsoleErrors(/ERR_INTERNET_DISCONNECTED/, /status of 400.*socket\.io/);
  const context = page.context();
  // The clock is installed on the context and not on one page, so the time jump below reaches both
  // tabs.
  await context.clock.install();
  await startAt(app, 'Profile');
  const tab = await openTab(page);
  await context.setOffline(true);
  await control('gateway/drop', {});
  // The token is valid for an hour.
  await context.clock.setSystemTime(Date.now() + 2 * 3_600_000);
  // Both waits are registered while still offline, so that neither tab's first signed request can
  // be missed.
  const requests = [page, tab].map((place) =>
    place.waitForRequest((request) => !!request.headers().authorization, { timeout: 60_000 }),
  );
  await context.setOffline(false);
  await Promise.all(requests);
  const renewals = await control<{ status: number }[]>('requests?path=/oauth2/token');
  // If the tabs got in each other's way while renewing, a refused renewal would show up here with
  // another status.
  assert.ok(renewals.every(({ status }) => status === 200));
});
