/*
 * Covers what a person meets when the app starts: onboarding, the start-up cover, failing
 * requests, maintenance notices and code that does not load. Most journeys prepare the sign-in and
 * the faults first and open the app afterwards, because the start itself is under test. The cover
 * is examined with a stopped page clock, which holds the app in a state that would otherwise pass
 * too quickly.
 */
import assert from 'node:assert/strict';

import { communityProfileOfGuest, garageOfGuest, journey } from '../../support/journey';
import { signIn } from '../../support/signedIn';
import { startAt, untilAt } from '../../support/startAt';
import { advanceClockUntil, stopClock } from '../../support/transients';

journey('guests see the onboarding only at the first start', async ({ page, open, expectConsoleErrors }) => {
  expectConsoleErrors(communityProfileOfGuest);
  const signInNotice = page.getByText('Dear users!');
  // Waits until the notice has left the page, so that it neither blocks the next click nor
  // satisfies the next wait for the same text.
  const closeSignInNotice = async () => {
    await signInNotice.waitFor();
    await page.getByRole('button', { name: 'Close' }).click();
    await signInNotice.waitFor({ state: 'detached' });
  };
  await open();
  await page.getByTestId('ONBOARDING_SCREEN').getByRole('button', { name: 'Continue' }).click();
  await closeSignInNotice();

  await page.getByTestId('TAB_PROFILE').click();
  await closeSignInNotice();
  // Declared just before the garage opens, so the same errors would still fail the journey if they
  // came earlier.
  expectConsoleErrors(garageOfGuest);
  await page.getByTestId('TAB_GARAGE').click();
  await page.waitForURL(/\/garage$/);

  await page.reload();
  await signInNotice.waitFor();
  await page.waitForURL(/\/garage$/);
  // Checked after the notice and the garage have appeared. Right after the reload the count would
  // be 0 in either case.
  assert.equal(await page.getByTestId('ONBOARDING_SCREEN').count(), 0);
});

journey('the home screen renders behind the start-up cover and is not mounted again', async (app) => {
  const { page, open } = app;
  await signIn(app, { isUnlocked: true });
  await page.clock.install();
  await stopClock(page);
  await open();
  const home = page.getByTestId('NEWS_SCREEN');
  // With the clock stopped, timers in the page move only when this helper advances them. It stops
  // as soon as the home screen exists, while the cover still hides it.
  await advanceClockUntil(page, async () => (await home.count()) > 0);
  assert.ok(await page.getByTestId('BOOTSTRAP_COVER').isVisible());
  assert.ok(await home.isHidden());
  // Keeps the DOM node itself, whereas a locator would search again. If the app mounted a second
  // home screen, this node would be detached and the last assertion would fail although a home
  // screen is visible.
  const prepared = await home.elementHandle();

  await page.clock.resume();
  await page.getByTestId('SCHEDULE_TESTDRIVE').waitFor();
  assert.ok(await prepared?.isVisible());
});

journey('an owner can use the app while every request fails', async (app) => {
  const { page, open, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503/);
  await signIn(app, { isUnlocked: true });
  // Set after the sign-in and before the app opens, so the app has a session but gets a 503 for
  // its requests.
  await control('faults', { path: '*', status: 503 });
  await open();
  await page.getByTestId('NOTIFICATIONS_BUTTON').click();
  await page.waitForURL(/\/notifications$/);
});

journey('sections under maintenance show a notice, and the app opens another tab first', async (app) => {
  const { page, open, control } = app;
  await signIn(app, { isUnlocked: true });
  // News is closed, so the app is expected to open on the community tab. Choosing News by hand
  // must still show the notice instead of sending the user elsewhere.
  await control('tech-works', { entities: ['news', 'cars_stock'], title: 'Back at noon' });
  await open();
  await page.waitForURL(/\/community$/);
  await page.getByTestId('TAB_NEWS').click();
  await page.getByText('Back at noon').waitFor();

  await open('arvel://shop/car-stock/models');
  await page.waitForURL(/\/car-stock\/models$/);
  // The notice on the News tab has the same title and may still be in the page, so the last match
  // is taken.
  await page.getByText('Back at noon').last().waitFor();
});

journey('the maintenance notice in place of a screen has a working Back button', async (app) => {
  const { page, control } = app;
  await control('tech-works', { entities: ['cars_stock'], title: 'Back at noon' });
  await startAt(app, 'StockListModels');
  await page.getByText('Back at noon').waitFor();
  // An earlier screen may keep its own Back button in the page while hidden.
  await page.getByTestId('BACK_BUTTON').filter({ visible: true }).click();
  await untilAt(page, 'News');
});

journey(
  'a screen whose code failed to load opens after a retry, and again after a reload of the page',
  async (app) => {
    const { page, open, expectConsoleErrors } = app;
    expectConsoleErrors(/ERR_FAILED/);
    await signIn(app, { isUnlocked: true });
    // Aborts one request for the code of this screen and lets later ones through, so the retry can
    // succeed.
    await page.route(/\/LegalText-/, (route) => route.abort(), { times: 1 });
    await open('arvel://conditions');
    await page.getByRole('button', { name: 'Try again' }).click();
    const screen = page.getByText('Пользовательское соглашение', { exact: true });
    await screen.waitFor();

    // Leaving and returning shows that the failure was not kept for the next visit. The wait for
    // detachment matters, since otherwise the old screen could pass for the reopened one.
    await page.goBack();
    await screen.waitFor({ state: 'detached' });
    await page.goForward();
    await screen.waitFor();
    await page.reload();
    await screen.waitFor();
  },
);
