import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { whenNotBusy } from '../../support/buttons';
import { carWithoutUnit, journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt } from '../../support/startAt';

const car = { carId: 70101, search: 'XAVX12E47N0000101' };

async function closeDialog(page: Page, text: string) {
  const dialog = page.getByRole('dialog').filter({ hasText: text });
  await dialog
    .getByRole('button', { name: /^(Close|Continue)$/ })
    .last()
    .click();
  await dialog.waitFor({ state: 'hidden' });
}

journey('an owner renames a car and changes its plate, and the garage shows both', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  expectConsoleErrors(carWithoutUnit, /status of 503.*\/users\/v1\/cars\//);
  await startAt(app, 'Garage');
  await page.getByTestId('CAR_CAROUSEL').getByText('Семейный X12').click();
  const details = page.getByTestId('CAR_DETAILS_SCREEN');
  const choose = async (option: string) => {
    await page.getByTestId('GARAGE.MORE_BUTTON').click();
    await page.getByRole('button', { name: option }).click();
  };
  const submit = whenNotBusy(page.getByRole('button', { name: 'Submit', exact: true }));

  await choose('Rename');
  const name = page.getByTestId('CAR_NAME_INPUT');
  assert.equal(await name.inputValue(), 'Семейный X12');
  await name.fill('  Ласточка ');
  await control('faults', { path: '/users/v1/cars/*', method: 'PATCH', times: 1, status: 503 });
  await submit.click();
  await closeDialog(page, 'there was an error sending');
  await submit.click();
  await closeDialog(page, 'You have successfully changed the name');
  assert.equal(await details.getByRole('heading').first().textContent(), 'Ласточка');

  const plate = page.getByTestId('LP_NUMBER_INPUT');
  await choose('Enter license plate');
  assert.equal(await plate.inputValue(), 'А101АА77');
  await plate.fill('АА777А77');
  await page.getByText('License plate must be type').waitFor();
  await plate.fill('В102ВВ77');
  await submit.click();
  await closeDialog(page, 'Этот номер закреплён за другим автомобилем');
  await choose('Enter license plate');
  await plate.fill('М777ММ199');
  await submit.click();
  await closeDialog(page, 'Номер автомобиля изменён');

  await openRoute(page, 'Garage');
  await page.getByTestId('CAR_CAROUSEL').getByText('Ласточка').waitFor();
  await page.getByTestId('CAR_CAROUSEL').getByText('М777ММ199').waitFor();
});

journey(
  'an owner copies the VIN and opens the service book; a missing book shows a message',
  async (app) => {
    const { page, control, expectConsoleErrors } = app;
    expectConsoleErrors(carWithoutUnit, /status of 404.*GetServiceBook/, /Service book fetch error/);
    // When new tabs are blocked, the app downloads the file, so that the journey can read it.
    await page.addInitScript('window.open = () => null');
    await startAt(app, 'CarDetails', car);
    const details = page.getByTestId('CAR_DETAILS_SCREEN');
    await details.getByText('Семейный X12').waitFor();

    await details.getByRole('button', { name: 'More' }).filter({ hasText: 'More' }).click();
    await details.getByRole('button', { name: `Copy ${car.search}` }).click();
    await retryUntilPasses(async () =>
      assert.equal(await page.evaluate(() => navigator.clipboard.readText()), car.search),
    );

    const serviceBook = details.getByRole('button', { name: 'Digital service book' });
    const [download] = await Promise.all([page.waitForEvent('download'), serviceBook.click()]);
    const content = Buffer.concat(await (await download.createReadStream()).toArray()).toString();
    assert.match(content, /^%PDF.*VIN XAVX12E47N0000101/s);

    await control('faults', { path: '/garage/v1/Documents/*', status: 404 });
    await serviceBook.click();
    await closeDialog(page, 'Not found');
  },
  { context: { permissions: ['clipboard-read', 'clipboard-write'] } },
);

journey('a car is offered a Zavoz unit only when it is known to have none', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(carWithoutUnit, /status of 503/);
  await page.route('**/check-vin/list', (route) =>
    route.fulfill({ json: [{ vin: car.search, isSuccess: true }] }),
  );
  await control('faults', { path: '/telematics/v1/security-objects/by-vin/*', status: 503, times: 2 });
  let failures = 0;
  const hasFailed = page.waitForResponse((response) => response.status() === 503 && ++failures === 2);
  await startAt(app, 'CarDetails', car);
  await hasFailed;
  const details = page.getByTestId('CAR_DETAILS_SCREEN');
  await details.getByText(car.search).first().click({ trial: true });
  const offer = details.getByText(texts.telematics.activation.activateZavoz);
  assert.equal(await offer.count(), 0);

  await openRoute(page, 'Garage');
  await details.waitFor({ state: 'detached' });
  await openRoute(page, 'CarDetails', car);
  await offer.waitFor();
});
