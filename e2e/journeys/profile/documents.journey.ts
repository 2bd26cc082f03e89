/*
 * Takes one document through its life in the browser: it is created with two photos, enlarged,
 * shared and deleted. Saving is pressed twice, first refused and then with its response lost, and
 * the form must keep its input in between. Each dialog is waited away before the next step, so
 * that a button of the same name in a closing dialog is not pressed. The final check asks the
 * server.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';

import { findButton, whenNotBusy } from '../../support/buttons';
import { journey } from '../../support/journey';
import { pickFiles } from '../../support/pickFiles';
import { startAt } from '../../support/startAt';

const FAMILY_CAR = '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0101';
/**
 * One JPEG and one PNG, so that the check of the shared files also covers a conversion.
 */
const photos = ['sandbox/pictures/carWash.jpg', 'sandbox/pictures/greenCar.png'];

journey('a user saves a document after failed requests, enlarges, shares and deletes it', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { common } = texts;
  expectConsoleErrors(/status of 503.*\/v1\/documents/, /net::ERR_.*\/v1\/documents/);
  const callApi = await startAt(app, 'Documents', { carId: FAMILY_CAR });
  const list = page.getByTestId('DOCUMENTS');
  const dialog = page.getByRole('dialog');
  const press = (name: string) => whenNotBusy(findButton(page, name)).last().click();

  await list.getByText('Свидетельство X12').waitFor();
  await press(texts.documents.newDocument);
  await page.getByTestId('FIELD.type').click();
  await page.getByText('ОСАГО').click();
  await page.getByTestId('FIELD.value').fill('ХХХ 0000000001');
  await page.getByTestId('FIELD.name').fill('Полис');
  await press(texts.filePicker.addPhoto);
  await pickFiles(page, texts.profile.selectPhoto, photos);

  await control('faults', { path: '/users/v1/documents', method: 'POST', status: 503, times: 1 });
  await press(common.save);
  await dialog.getByText(texts.about.errorRequest).waitFor();
  await press(common.close);
  await dialog.waitFor({ state: 'detached' });
  // The server handles this request but its response is lost, so one press of save must still end
  // in the success message.
  await control('faults', { path: '/users/v1/documents', method: 'POST', kind: 'drop-response', times: 1 });
  await press(common.save);
  await dialog.getByText('Документ добавлен').waitFor();
  await press(common.close);
  await dialog.waitFor({ state: 'detached' });

  await list.getByText('Полис').click();
  const sheet = page.getByRole('dialog', { name: 'Полис', exact: true });
  await sheet.getByRole('button', { name: 'Photo 2' }).click();
  await sheet.waitFor({ state: 'detached' });
  // Images that need a token are fetched by the app and shown from blob URLs.
  await dialog.locator('img[src^="blob:"]').first().waitFor();
  await page.keyboard.press('Escape');

  const saved: Promise<string>[] = [];
  // push returns the new length, so the condition holds at the second download. The wait begins
  // before the click and collects both paths.
  const allSaved = page.waitForEvent('download', (download) => saved.push(download.path()) === photos.length);
  await sheet.getByRole('button', { name: common.share }).click();
  await allSaved;
  for (const path of await Promise.all(saved))
    assert.equal(readFileSync(path).readUInt16BE(), 0xffd8, 'each photo must be saved as a JPEG');

  await sheet.getByRole('button', { name: common.delete }).click();
  await sheet.waitFor({ state: 'detached' });
  // The first delete closes the sheet, and this second press confirms it.
  await press(common.delete);
  await list.getByText('Полис').waitFor({ state: 'detached' });
  // A row that is gone from the list could still exist on the server.
  assert.doesNotMatch(JSON.stringify(await callApi('/users/v1/documents')), /Полис/);
});
