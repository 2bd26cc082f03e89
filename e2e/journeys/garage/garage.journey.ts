import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import type { UserJobResponse } from '@/api/users/jobRecords';
import { fleetOwner, users } from '@sandbox/data/users';
import { getBuildSettings } from '@sandbox/settings';

import { findButton, whenNotBusy } from '../../support/buttons';
import { CONNECTED_VIN } from '../../support/car';
import { journey } from '../../support/journey';
import { returnToApp } from '../../support/lock';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { getRouteName, openRoute, startAt } from '../../support/startAt';
import { waitForTransient } from '../../support/transients';

journey('the carousel loads many cars page by page; a brand changes only with its token', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  await page.clock.install();
  const registration = page.waitForResponse(
    (response) => response.request().method() === 'POST' && response.url().endsWith('/users/v1/cars'),
    { timeout: 0 },
  );
  const callApi = await startAt(app, 'Garage', undefined, { user: fleetOwner });
  const cards = page.getByTestId('CAR_CARD');
  await cards.first().getByText('Main').waitFor();
  await cards.filter({ hasText: 'P0001005' }).getByText('Manufacturer recall').waitFor();
  assert.ok(
    await cards.filter({ hasText: 'P0001121' }).getByRole('button').isDisabled(),
    'a car that only the telematics service knows must be disabled',
  );

  // The app registers the fourth car, which the backend did not know.
  await registration;
  await callApi('/users/v1/cars/by-vin/XAVX14F00P0001004');

  // The end of the list moves while more cars render.
  await retryUntilPasses(async () => {
    await cards.last().scrollIntoViewIfNeeded();
    assert.ok(await cards.filter({ hasText: 'P0001008' }).isVisible());
  });
  assert.equal(
    await cards.filter({ hasText: 'P0001007' }).count(),
    0,
    "another owner's car must not be listed",
  );

  expectConsoleErrors(/status of (400|503)/, /Brand change error|refresh access token/);
  await waitForTransient(page.getByText('To access brand TAVRIN'), {
    cause: () => findButton(page, 'Tavrin').click(),
  });
  await control('faults', { path: '/oauth2/token', status: 503 });
  const lunaro = whenNotBusy(findButton(page, 'Lunaro'));
  await lunaro.waitFor();
  await waitForTransient(page.getByText('Please contact us or try again'), { cause: () => lunaro.click() });
  assert.equal(await findButton(page, 'ARVEL').getAttribute('aria-pressed'), 'true');
  await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });

  await lunaro.click();
  await cards.filter({ hasText: 'P0001101' }).waitFor();
  await whenNotBusy(findButton(page, 'ARVEL')).click();
  // This car belongs to the dealer login, which changes with the brand, and not to the client.
  await cards.filter({ hasText: 'P0001003' }).waitFor();
});

journey(
  'a fleet owner searches, selects and loads more cars in the list, and follows a job to its end',
  async (app) => {
    const { page, control } = app;
    const job = await control<UserJobResponse>('jobs', {
      type: 'activate_vidod_card',
      count: 6,
      stepSeconds: 0,
    });
    await page.clock.install();
    await startAt(app, 'Garage', undefined, { user: fleetOwner });
    await findButton(page, 'Show as a list').click();
    const row = (serial: string) => page.getByTestId('CAR_LIST.ITEM').filter({ hasText: serial });
    await page.getByText(/All \d+ cars/).waitFor();
    await findButton(page, 'Show more').click();
    await row('P0001008').getByRole('checkbox').click();

    const search = page.getByTestId('CAR_LIST').getByRole('textbox');
    await search.fill('no such car');
    await row('P0001008').waitFor({ state: 'detached' });
    await search.fill('P0001050');
    await row('P0001050').getByRole('checkbox').click();
    await findButton(page, 'Clear').click();
    assert.ok(
      await row('P0001008').getByRole('checkbox').isChecked(),
      'the car must stay selected after the search',
    );
    await page.getByTestId('CONNECT_SERVICES').waitFor();

    await row('P0001002').getByRole('button', { name: 'Roadside assistance' }).click();
    const screen = page.getByTestId('JOB_DETAIL');
    const logRows = screen.getByTestId('JOB_LOG.ITEM');
    await screen.getByText('Job in queue').waitFor();
    await control(`jobs/${job.id}/advance`, { items: 2 });
    await screen.getByText('Ready 2 in 6').waitFor();
    await logRows.nth(1).waitFor();

    await control(`jobs/${job.id}/advance`, {});
    await screen.getByText('Ready 6 in 6').waitFor();
    await logRows.nth(5).waitFor();

    await findButton(page, 'Which statuses to show?').click();
    const filter = page.getByRole('dialog');
    await filter.getByRole('checkbox', { name: 'Success' }).click();
    await filter.getByRole('checkbox', { name: 'Skipped' }).click();
    await filter.getByText('Close').click();
    await logRows.nth(1).waitFor({ state: 'detached' });
    // The rows also disappear while the filtered ones load, and those do not load while the clock is stopped.
    const report = findButton(page, 'Report a problem');
    await report.click({ trial: true });
    await waitForTransient(page.getByText('Problem report successfully sent'), {
      cause: () => report.click(),
    });

    await control('jobs', { type: 'activate_telematics', stepSeconds: 0 });
    await openRoute(page, 'JobsList');
    await page.getByTestId('JOBS_LIST').getByText('Telematics activation').click();
    await findButton(page, 'Stop execution').click();
    await page.getByText('The job was stopped').last().waitFor();
  },
);

journey('a user links an empty garage to a brand, after choosing a wrong one', async (app) => {
  const { page, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 40[0-4]/, /linkage was failed/);
  await page.clock.install();
  await startAt(app, 'Garage', undefined, { user: users[1] });

  const wrongBrand = findButton(page, 'TAVRIN');
  await wrongBrand.click({ trial: true });
  await waitForTransient(page.getByText('The dealer system has no such client.'), {
    cause: () => wrongBrand.click(),
  });
  await whenNotBusy(findButton(page, 'LUNARO')).click();
  await page.getByText('Dealer account has successfully linked').waitFor();
  await page.getByTestId('CAR_CARD').first().waitFor();
  assert.equal(await getRouteName(page), 'Garage');
});

journey('the connected car shows its controls while the users service does not respond', async (app) => {
  const { page, control } = app;
  await control('faults', { path: '/users/*', method: 'GET', kind: 'hang' });
  const failures: string[] = [];
  page.on('requestfailed', (request) => failures.push(request.url()));
  await startAt(app, 'Garage');
  await page.getByTestId('ZELTO_ENGINE_BUTTON').click({ trial: true });
  assert.deepEqual(failures, [], 'the controls must not wait until the hanging requests time out');
  const card = page.getByTestId('CAR_CARD');
  assert.equal(await card.evaluate((node) => getComputedStyle(node).borderTopColor), 'rgba(0, 0, 0, 0)');
});

for (const [way, reconnect] of [
  ['returns', returnToApp],
  ['tries again', (page: Page) => findButton(page, 'Try again').click()],
] as const) {
  journey(
    `after a failed start the telematics appear when the user ${way}, with no offer before`,
    async (app) => {
      const { page, texts, control, sandboxUrl, expectConsoleErrors } = app;
      const { activation, remoteControl } = texts.telematics;
      expectConsoleErrors(/status of 503/);
      for (const path of ['/telematics/v1/zelto/vehicle', '/telematics/v1/security-objects*'])
        await control('faults', { path, status: 503 });
      await startAt(app, 'Garage');
      await page.getByTestId('CAR_CARD').nth(2).waitFor();
      await page.getByText(remoteControl.notLoaded).waitFor();

      const isChecked = page.waitForResponse('**/zelto/vehicle/check-vins');
      await openRoute(page, 'CarDetails', { carId: 70101, search: CONNECTED_VIN });
      await isChecked;
      await page.getByTestId('CAR_DETAILS_SCREEN').getByText(CONNECTED_VIN).first().click({ trial: true });
      for (const offer of [
        texts.myGarage.activationAvailable,
        activation.activate,
        texts.myGarage.setupZavoz.inShop,
      ])
        assert.equal(await page.getByText(offer, { exact: true }).count(), 0, offer);
      await openRoute(page, 'Garage');

      await fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
      await reconnect(page);
      await whenNotBusy(page.getByTestId('ZELTO_ENGINE_BUTTON')).waitFor();
      await page.getByTestId('ZAVOZ_ENTRY_CARD').filter({ visible: true }).waitFor();
    },
  );
}

journey(
  'a car keeps its name while the dealer system does not respond, and a search keeps only the active car',
  async (app) => {
    const { page, control } = app;
    const list = '/users/v1/external/cars*';
    await control('faults', { path: list, kind: 'hang' });
    await startAt(app, 'Garage');
    const card = page.getByTestId('CAR_CARD');
    await card.getByText('Семейный X12').waitFor();
    assert.equal(await card.count(), 1, 'only the dealer system knows the other cars');
    assert.equal(await card.evaluate((node) => getComputedStyle(node).borderTopColor), 'rgba(0, 0, 0, 0)');
    await page.getByTestId('GARAGE_SCREEN').getByRole('progressbar').first().waitFor();

    await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
    await app.open();
    await openRoute(page, 'Garage');
    await card.nth(2).waitFor();
    await findButton(page, 'Show as a list').click();
    const rows = page.getByTestId('CAR_LIST.ITEM');
    await rows.nth(2).waitFor();
    await page.getByTestId('CAR_LIST').getByRole('textbox').fill('X14');
    await rows.nth(2).waitFor({ state: 'detached' });
    await rows.filter({ hasText: 'ARVEL X14' }).waitFor();
    await rows.filter({ hasText: 'Семейный X12' }).waitFor();
  },
);

journey('cars that cannot be loaded do not look like an empty garage', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503/, /503/);
  await control('faults', { path: '/users/v1/external/cars', status: 503 });
  await control('faults', { path: '/telematics/v1/zelto/vehicle', status: 503 });
  await startAt(app, 'Garage');

  await page.getByTestId('GARAGE_SCREEN').getByText('Sorry, something went wrong').waitFor();
  assert.equal(await page.getByTestId('EMPTY_GARAGE').count(), 0);
  await page.getByTestId('HOT_LINE').click({ trial: true });
  await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  // The telematics service sends a 4xx to owners who have nothing there.
  expectConsoleErrors(/status of 404/);
  await control('faults', { path: '/telematics/v1/zelto/vehicle', status: 404 });
  await findButton(page, 'Try again').click();
  await page.getByTestId('CAR_CARD').nth(2).waitFor();

  const offer = await page.getByText(texts.myGarage.activationAvailable).first().elementHandle();
  await Promise.all([page.waitForResponse('**/zelto/vehicle'), returnToApp(page)]);
  assert.ok(await offer!.evaluate((node) => node.isConnected), 'the offer must stay during the new request');
});

journey('a driver can call the road assistance while the garage is still loading', async (app) => {
  const { page, texts, control, sandboxUrl } = app;
  for (const path of ['/users/v1/cars', '/users/v1/external/cars*', '/telematics/v1/zelto/vehicle']) {
    await control('faults', { path, method: 'GET', kind: 'hang' });
  }
  await startAt(app, 'Garage');
  await page
    .getByRole('progressbar', { name: texts.screenReader.loading })
    .filter({ visible: true })
    .waitFor();
  await page.getByText(getBuildSettings(sandboxUrl).REACT_ROAD_ASSISTANCE_PHONE!).click({ trial: true });
});

journey('no car is shown as online while the phone is offline', async (app) => {
  const { page, texts } = app;
  app.expectConsoleErrors(/net::ERR_|socket\.io/i);
  await startAt(app, 'Garage');
  const carousel = page.getByTestId('CAR_CAROUSEL');
  const online = carousel.getByText(texts.myGarage.online, { exact: true });
  await online.waitFor();
  await page.context().setOffline(true);
  await online.waitFor({ state: 'detached' });
  await carousel.getByText(texts.myGarage.offline, { exact: true }).first().waitFor();
  await page.context().setOffline(false);
  await online.waitFor();
});
