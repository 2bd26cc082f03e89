import assert from 'node:assert/strict';

import { communityProfileOfGuest, garageOfGuest, journey } from '../../support/journey';
import { signIn } from '../../support/signedIn';
import { startAt, untilAt } from '../../support/startAt';
import { stopClock, turnClockUntil } from '../../support/transients';

journey('a guest meets the onboarding once, then the tabs', async ({ page, open, expectConsoleErrors }) => {
  expectConsoleErrors(communityProfileOfGuest);
  const signInNotice = page.getByText('Dear users!');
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
  expectConsoleErrors(garageOfGuest);
  await page.getByTestId('TAB_GARAGE').click();
  await page.waitForURL(/\/garage$/);

  await page.reload();
  await signInNotice.waitFor();
  await page.waitForURL(/\/garage$/);
  assert.equal(await page.getByTestId('ONBOARDING_SCREEN').count(), 0);
});

journey('the home is drawn out of sight behind the cover, and is not made a second time', async (app) => {
  const { page, open } = app;
  await signIn(app, { isUnlocked: true });
  await page.clock.install();
  await stopClock(page);
  await open();
  const home = page.getByTestId('NEWS_SCREEN');
  await turnClockUntil(page, async () => (await home.count()) > 0);
  assert.ok(await page.getByTestId('BOOTSTRAP_COVER').isVisible());
  assert.ok(await home.isHidden());
  const prepared = await home.elementHandle();

  await page.clock.resume();
  await page.getByTestId('SCHEDULE_TESTDRIVE').waitFor();
  assert.ok(await prepared?.isVisible());
});

journey('an owner gets in although every request fails', async (app) => {
  const { page, open, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503/);
  await signIn(app, { isUnlocked: true });
  await control('faults', { path: '*', status: 503 });
  await open();
  await page.getByTestId('NOTIFICATIONS_BUTTON').click();
  await page.waitForURL(/\/notifications$/);
});

journey('areas under technical works show their notice, and another tab comes first', async (app) => {
  const { page, open, control } = app;
  await signIn(app, { isUnlocked: true });
  await control('tech-works', { entities: ['news', 'cars_stock'], title: 'Back at noon' });
  await open();
  await page.waitForURL(/\/community$/);
  await page.getByTestId('TAB_NEWS').click();
  await page.getByText('Back at noon').waitFor();

  await open('arvel://shop/car-stock/models');
  await page.waitForURL(/\/car-stock\/models$/);
  await page.getByText('Back at noon').last().waitFor();
});

journey("the notice in place of a closed screen has that screen's way back", async (app) => {
  const { page, control } = app;
  await control('tech-works', { entities: ['cars_stock'], title: 'Back at noon' });
  await startAt(app, 'StockListModels');
  await page.getByText('Back at noon').waitFor();
  await page.getByTestId('BACK_BUTTON').filter({ visible: true }).click();
  await untilAt(page, 'News');
});

journey(
  'a screen whose code was out of reach opens at the second try, and again when reloaded',
  async (app) => {
    const { page, open, expectConsoleErrors } = app;
    expectConsoleErrors(/ERR_FAILED/);
    await signIn(app, { isUnlocked: true });
    await page.route(/\/LegalText-/, (route) => route.abort(), { times: 1 });
    await open('arvel://conditions');
    await page.getByRole('button', { name: 'Try again' }).click();
    const screen = page.getByText('Пользовательское соглашение', { exact: true });
    await screen.waitFor();

    await page.goBack();
    await screen.waitFor({ state: 'detached' });
    await page.goForward();
    await screen.waitFor();
    await page.reload();
    await screen.waitFor();
  },
);
