import assert from 'node:assert/strict';

import { untilDisabled } from '../../support/buttons';
import { type Journey, journey } from '../../support/journey';
import { pickFiles } from '../../support/pickFiles';
import { getRouteName, startAt } from '../../support/startAt';

const PHOTO = 'sandbox/pictures/carWash.jpg';

async function fillDocuments({ page }: Journey) {
  for (const side of ['front', 'back']) {
    await page.getByRole('button', { name: `Photo of the ${side} side of the STS` }).click();
    await pickFiles(page, 'Take a photo', PHOTO);
    await page.getByText(`Photo of the ${side} side of the STS`).waitFor({ state: 'hidden' });
  }
  await page.getByRole('checkbox').click({ position: { x: 8, y: 16 } });
}

async function confirm({ page }: Journey) {
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
}

journey('a user adds a car after a rejected VIN and a failed request', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  expectConsoleErrors(/ERR_.*AccessRequest/);
  await startAt(app, 'AddCar');
  await fillDocuments(app);

  const vin = page.getByLabel('VIN code*');
  await vin.fill('xlny25b18r0000777');
  await page.getByText('Автомобиль ARVEL с таким VIN не найден').waitFor();
  await untilDisabled(page.getByRole('button', { name: 'Submit' }));
  await page.getByRole('button', { name: 'LUNARO' }).click();
  await page.getByText('XLNY25B18R0000777 LUNARO').waitFor();
  assert.equal(await vin.inputValue(), 'XLNY25B18R0000777');

  await control('faults', { path: '/garage/v1/AccessRequest', method: 'POST', kind: 'drop' });
  await confirm(app);
  await page.getByText('Failed to add XLNY25B18R0000777').waitFor();
  assert.equal(await getRouteName(page), 'AddCar');
  await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByText('Заявка принята').waitFor();
  assert.notEqual(await getRouteName(page), 'AddCar');
});

journey('a car is requested only with a verified VIN, and a refusal leads to the garage', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503.*ValidateVinNumber/);
  await startAt(app, 'AddCar');
  await fillDocuments(app);

  await control('faults', { path: '/sales/v1/CheckInfo/*', status: 503 });
  await page.getByLabel('VIN code*').fill('XAVX12E47N0000101');
  await confirm(app);
  await page.getByText(app.texts.request.error.title).waitFor();
  await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await confirm(app);
  await page.getByText('XAVX12E47N0000101 ARVEL X12').waitFor();
  assert.deepEqual(await control('requests?operation=v1AccessRequestPost'), []);

  await confirm(app);
  await page.getByText('Этот автомобиль уже есть в вашем гараже').waitFor();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByTestId('GARAGE_SCREEN').waitFor();
});
