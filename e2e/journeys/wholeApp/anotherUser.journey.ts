/*
 * Checks that what one user leaves on a device does not reach the next one. `leaveUserData` fills
 * the page, its storage and its files, an entry of `waysToSignIn` then leads to the sign-in form,
 * and the second user signs in there. The checks for absence come last, after that user's own
 * profile is on the screen, because counting elements does not wait for them. A separate journey
 * plants a foreign session token and recovers an account over it.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import type { AnalyticsProfile } from '@/platform/analytics/types';
import { policies } from '@sandbox/data/policies';
import { type User, users } from '@sandbox/data/users';

import { findButton, whenNotBusy } from '../../support/buttons';
import { storedDraft } from '../../support/checkout';
import { delayRequests } from '../../support/delayRequests';
import { carWithoutUnit, type Journey, journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { createApiCallerAs } from '../../support/signedIn';
import { openRoute, startAt } from '../../support/startAt';
import { reportUntil, UNIT_VIN } from '../../support/unit';

/**
 * The order of `users` matters: the checks look for traces of the first and sign in as the second.
 * The cast promises two entries without checking at run time.
 */
const [vera, gleb] = users as [User, User];

interface AnalyticsReport {
  userId?: string;
  profile?: AnalyticsProfile;
}

/**
 * The same constant proves that the alarm was shown and later that it is gone, so a wrong text
 * would fail at the first wait.
 */
const ALARM = 'Door Invasion';

const button = (page: Page, name: string) => whenNotBusy(findButton(page, name));

/**
 * Walks the origin private file system inside the browser, which is why `list` is defined within
 * the callback. The result is flat: a folder holding `a.pdf` gives `['a.pdf']`, and an empty
 * folder gives nothing.
 */
const listFiles = (page: Page) =>
  page.evaluate(async () => {
    const list = async (entry: FileSystemHandle): Promise<string[]> => {
      if (!(entry instanceof FileSystemDirectoryHandle)) return [entry.name];
      const names: string[] = [];
      for await (const inner of entry.values()) names.push(...(await list(inner)));
      return names;
    };
    return list(await navigator.storage.getDirectory());
  });

/** Leaves an order draft, a file, a garage view, an alarm and an unfinished post. Returns the post's request. */
async function leaveUserData(app: Journey) {
  const { page, texts } = app;
  // An init script runs before the page's own code, so it has to be added before `startAt` loads
  // the app.
  await page.addInitScript('window.open = () => null');
  await startAt(app, 'CarDetails', { carId: 70101 }, { store: storedDraft() });
  await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('button', { name: 'Digital service book' }).click(),
  ]);
  // One stored file is the starting point that gives the empty list at the end its meaning.
  assert.equal((await listFiles(page)).length, 1);

  await openRoute(page, 'Garage');
  await button(page, 'Show as a list').click();
  await page.getByTestId('CAR_LIST').waitFor();

  const isPost = (request: { method(): string; url(): string }) =>
    request.method() === 'POST' && request.url().endsWith('/v3/posts');
  // The delay must be set before the tap on Share. It keeps the post pending while the user
  // changes, so that its cancellation can be observed.
  await delayRequests(page, '**/community/v3/posts', isPost);
  await openRoute(page, 'CreatePost');
  await page.getByTestId('COMMUNITY.POST_DESCRIPTION').fill('Первая поездка');
  await page.getByRole('checkbox', { name: 'Советы' }).tap();
  const [post] = await Promise.all([page.waitForRequest(isPost), button(page, texts.common.share).tap()]);

  await reportUntil(app, { event: { code: 'INTRUSION_DOORS', alarm: true } }, page.getByText(ALARM).first());
  // The caller keeps this request object and asks it later how the request ended.
  return post;
}

async function acceptPoliciesOfGleb(app: Journey) {
  // Acceptance goes through the API before the sign-in, so the form leads straight to the PIN and
  // not to a screen of policies.
  const callApi = await createApiCallerAs(app, gleb);
  await Promise.all(policies.map(({ id }) => callApi(`/users/v1/data-policy/${id}`, {})));
}

const waysToSignIn: Record<string, (app: Journey) => Promise<unknown>> = {
  'a revoked session': async ({ page, control }) => {
    // Tokens are revoked before the clock moves and the gateway connection drops, so whatever the
    // app requests in response already meets a dead session.
    await control('tokens', { revoke: true });
    await page.clock.setSystemTime(Date.now() + 56 * 60_000);
    await control('gateway/drop', {});
  },
  'a link to the sign-in screen': ({ page }) => openRoute(page, 'LoginByPhone'),
};

for (const [way, reachSignIn] of Object.entries(waysToSignIn)) {
  journey(`a user who signs in after ${way} finds no data of the previous user`, async (app) => {
    const { page, texts, control } = app;
    app.expectConsoleErrors(carWithoutUnit, /socket\.io/, /status of 401/, /status of 400.*\/oauth2\/token/);
    // The clock has to be installed before the app loads, because the revoked session moves the
    // time later.
    await page.clock.install();
    const post = await leaveUserData(app);
    await reachSignIn(app);

    const form = page.getByTestId('LOGIN_BY_PHONE');
    await form.waitFor();
    await acceptPoliciesOfGleb(app);
    await form.getByTestId('PHONE_INPUT').fill(gleb.phone);
    await form.getByTestId('PASSWORD_INPUT').fill(gleb.password);
    await page.keyboard.press('Enter');
    await page.getByText(`${gleb.firstName}!\nCreate a PIN`).waitFor();
    assert.equal(await page.getByTestId('COMMUNITY.POST_DESCRIPTION').count(), 0);
    // `failure()` is null while the request is pending, hence the retries. The cancelled post must
    // not be published after the change of user.
    await retryUntilPasses(async () => assert.equal(post.failure()?.errorText, 'net::ERR_ABORTED'));
    // Creating and repeating the PIN are typed in one go: 2468 and again 2468.
    await page.keyboard.type('24682468');
    await openRoute(page, 'Profile');
    await page.getByText(gleb.lastName).first().waitFor();

    assert.equal(await page.getByText(ALARM).count(), 0);
    assert.equal(await page.getByText(texts.community.onFirstPublishModal.title).count(), 0);
    assert.doesNotMatch(
      await page.locator('body').innerText(),
      new RegExp(`${vera.lastName}|${UNIT_VIN}|Семейный`),
    );
    // Copying `localStorage` into an object puts both keys and values into the string, so the
    // pattern searches the two at once.
    const stored = await page.evaluate(() => JSON.stringify({ ...localStorage }));
    assert.doesNotMatch(stored, /Ольховая|telematics_token|account_id|carousel_mode|FirstPost|REFRESH_FEED/);
    assert.deepEqual(await listFiles(page), []);
    assert.ok((await control<{ userId: string }[]>('gateway')).every(({ userId }) => userId !== vera.id));
  });
}

journey('recovering an account takes over nothing from the session of another user', async (app) => {
  const { page, texts, control } = app;
  await acceptPoliciesOfGleb(app);
  // The token of another user is placed in the store before the start, and the password request
  // below must not carry it.
  await startAt(app, 'RecoverAccess', undefined, { store: { 'profile:session_token': 'hers' } });
  await page.getByTestId('RECOVER_ACCESS').getByTestId('PHONE_INPUT').fill(gleb.phone);
  await page.keyboard.press('Enter');
  await page.getByText(texts.auth.recoverAccess.codeSentTo).waitFor();
  const { code } = await control<{ code: string }>(`codes/last?phone=${gleb.phone}`);
  await page.getByTestId('CODE_INPUT').fill(code);

  const form = page.getByTestId('CHANGE_PASSWORD');
  await form.getByTestId('PASSWORD_INPUT').fill('Garage-2027');
  await form.getByTestId('PASSWORD_AGAIN_INPUT').fill('Garage-2027');
  const change = page.waitForRequest('**/api/profile/password');
  await button(page, texts.common.apply).click();
  assert.equal((await change).headers().xsessiontoken, undefined);

  const reports = await control<{ report: AnalyticsReport }[]>('reports/analytics');
  // `flatMap` filters and maps in one step: a report of another user, or one without a profile,
  // becomes an empty array and vanishes.
  const profilesOfGleb = reports.flatMap(({ report }) => (report.userId === gleb.id && report.profile) || []);
  // With no profile at all the optional chain gives undefined, which is not false, so this line
  // also demands at least one report.
  assert.equal(profilesOfGleb.at(-1)?.custom?.hasLsLinkage, false);
  assert.ok(profilesOfGleb.every(({ custom }) => !custom?.lsTokenBrand));
});
