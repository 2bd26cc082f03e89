/*
 * Tests the map with its place search, the zones drawn on a map, and the sign-in on the car by QR
 * code. Each journey connects the car through startConnected before it opens its own screen with
 * openRoute. Refusals and lost requests are prepared just before the step they should hit, and the
 * same action is then repeated to show that the app has kept the input. What reaches the car is
 * read back with readCar or listCommands.
 */
import assert from 'node:assert/strict';
import { encodeQR } from 'qr';

import { untilDisabled, whenNotBusy } from '../../support/buttons';
import { enterAccessCode, hold, listCommands, steerCar } from '../../support/car';
import { closeDialog } from '../../support/forms';
import { type Journey, journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { untilRisen } from '../../support/sheets';
import { openRoute, startAt } from '../../support/startAt';

/**
 * An empty change leaves the car as it is, so the call serves only to read its current data.
 */
const readCar = (app: Journey) => steerCar(app, {});

/** Opening the garage connects the car. */
async function startConnected(app: Journey) {
  await steerCar(app, { delayMs: 0 });
  await startAt(app, 'Garage');
  // Without this wait a journey could open the next screen before the connection is made.
  await app.page.getByTestId('ZELTO_RESOURCES').waitFor();
}

journey(
  'an owner finds the car on the map, searches for a place and sends it to the car after a refusal',
  async (app) => {
    const { page, texts, control } = app;
    const { commands, location, messageCodes, remoteControl } = texts.telematics;
    const sheet = page.getByTestId('ZELTO_MAP.SHEET');
    const details = page.getByTestId('ZELTO_MAP.DETAILS');
    const map = page.getByTestId('ZELTO_MAP.MAP');
    await startConnected(app);
    await openRoute(page, 'ZeltoTelematicsMap');

    // The listener must exist before the text is typed, because typing is what starts the search.
    const searching = page.waitForRequest(/geosearch/);
    await untilRisen(sheet.getByTestId('SEARCH_INPUT'));
    await sheet.getByTestId('SEARCH_INPUT').fill('Паркинг');
    // The search request must go out without the user's authorization header.
    assert.equal((await (await searching).allHeaders()).authorization, undefined);
    await sheet.getByText('Казань, Вокзальная улица, 17').waitFor();
    await sheet.getByRole('button', { name: texts.common.cancel }).click();

    await page.getByRole('button', { name: remoteControl.findCar.onMap }).click();
    await enterAccessCode(page);
    await map.getByRole('img', { name: texts.carService.auto }).waitFor();
    await page.getByRole('button', { name: location.searchThisArea }).waitFor();

    // The results for the whole country are still shown, and one of them is near the car.
    await steerCar(app, { state: { lat: 55.766, lon: 37.619 } });
    await whenNotBusy(page.getByRole('button', { name: remoteControl.findCar.onMap })).click();
    await map.getByRole('button', { name: 'Паркинг «Ярус»' }).click();
    const send = details.getByRole('button', { name: commands.sendToCar.action });
    // The refusal comes with status 200 and a code in the body, so the status alone does not
    // reveal it. It applies once, so the second hold of the same button succeeds.
    await control('faults', { path: '*/destination/send', times: 1, status: 200, body: { code: 'A00084' } });
    // The wait for the message starts together with the hold, so a message that shows only briefly
    // is not missed.
    await Promise.all([page.getByText(messageCodes.A00084).waitFor(), hold(send)]);
    await hold(send);
    await details.waitFor({ state: 'detached' });

    const { destinations } = await readCar(app);
    // Exactly one destination is expected, so the refused attempt has left no entry. Two decimals
    // are enough to recognise the place without tying the check to its exact coordinates.
    assert.deepEqual(
      destinations.map(({ name, address, lat, lon }) => [name, address, lat.toFixed(2), lon.toFixed(2)]),
      [['Паркинг «Ярус»', 'Москва, Вокзальная улица, 17', '55.77', '37.62']],
    );
    // Nothing on the screen tells when the event has reached the car, so the check is repeated
    // until it passes. While the event is absent, find gives undefined and the comparison fails.
    await retryUntilPasses(async () => {
      const { events } = await readCar(app);
      assert.deepEqual(events.find(({ func }) => func === 'SB00004')?.valueList, [
        { pValue: 'search_content', value: 'Паркинг' },
      ]);
    });

    const clear = sheet.getByTestId('SEARCH_BUTTON');
    await untilRisen(clear);
    await clear.click();
    await sheet.getByRole('button', { name: remoteControl.findCar.makeRoute }).waitFor();
    // With the search cleared, a tap on the input must offer the history, and the place sent to
    // the car must be in it.
    await sheet.getByTestId('SEARCH_INPUT').click();
    await sheet.getByText(location.searchHistory).waitFor();
    await sheet.getByText('Паркинг «Ярус»').waitFor();
  },
);

journey('a car without a position shows a message, and later keeps its last position', async (app) => {
  const { page, texts } = app;
  const { location, messageCodes, remoteControl } = texts.telematics;
  await startConnected(app);
  // The app treats latitude 0 with longitude 0 as no position: it shows the noPosition message
  // instead of a mark at that point.
  await steerCar(app, { delayMs: 0, state: { lat: 0, lon: 0 } });
  await openRoute(page, 'ZeltoTelematicsMap');
  // A locator is looked up anew at each use, so the same constant serves both presses.
  const find = whenNotBusy(page.getByRole('button', { name: remoteControl.findCar.onMap }));
  await find.click();
  await Promise.all([page.getByText(messageCodes.noPosition).waitFor(), enterAccessCode(page)]);

  await steerCar(app, { state: { lat: 55.766, lon: 37.619 } });
  await find.click();
  const car = page.getByTestId('ZELTO_MAP.MAP').getByRole('img', { name: texts.carService.auto });
  await car.waitFor();

  // No button is pressed after this change. The screen has to notice the lost position by itself
  // and show the lastUpdated text.
  await steerCar(app, { state: { lat: 0, lon: 0 } });
  await page.getByText(location.lastUpdated).waitFor();
  await page.getByRole('button', { name: remoteControl.findCar.makeRoute }).waitFor();
  // isVisible does not wait, so it is asked only after the text for the lost position has
  // appeared. The car mark must still be there at that moment.
  assert.ok(await car.isVisible());
});

journey('an owner draws and edits a rectangular zone, which is kept after a refused save', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { zoneControl, messageCodes } = texts.telematics;
  expectConsoleErrors(/ERR_.*electronic-fence/);
  const [form, mapStep] = [page.getByTestId('ZONE_EDIT.FORM'), page.getByTestId('ZONE_EDIT.MAP')];
  const save = whenNotBusy(mapStep.getByRole('button', { name: texts.common.save }));
  const next = form.getByRole('button', { name: texts.community.continue });
  // Positions are pixels from the top left corner of the map canvas.
  const pressMap = (x: number, y: number) => mapStep.locator('canvas').click({ position: { x, y } });
  // The prefix leaves out other zones and still finds the zone after it is renamed to "Гараж 2".
  const readZones = async () => (await readCar(app)).zones.filter(({ name }) => name.startsWith('Гараж'));
  const openMapStep = async () => {
    await next.click();
    // Waits for a canvas inside an element with full opacity, so that the map is not pressed while
    // it is still hidden.
    await mapStep.locator('[style*="opacity: 1"] canvas').waitFor();
  };
  await startConnected(app);
  await openRoute(page, 'ZeltoTelematicsZoneList');

  await page.getByRole('button', { name: zoneControl.list.add }).click();
  await form.getByLabel(texts.myGarage.name, { exact: true }).fill('Гараж');
  await form.getByRole('radio', { name: zoneControl.driveIn }).click();
  // The name and the alarm are set, but the zone type is still missing, so the form must not go
  // on.
  await untilDisabled(next);
  await form.getByRole('button', { name: zoneControl.edit.zoneType }).click();
  await page.getByRole('radio', { name: zoneControl.rect }).click();
  await openMapStep();
  await pressMap(200, 300);
  // One press gives only one corner of the rectangle. Saving becomes possible with the opposite
  // corner.
  assert.ok(await save.isDisabled());
  await pressMap(100, 150);
  // The request is lost once, so the app cannot know whether the zone was saved.
  await control('faults', { path: '*/electronic-fence/insert', kind: 'drop', times: 1 });
  await save.click();
  await closeDialog(app, texts.connection.unconfirmed);
  // The fault is used up, yet the dialog appears again: a save with an unknown result is not
  // repeated until the user chooses sendAgain.
  await save.click();
  await closeDialog(app, texts.connection.unconfirmed, texts.connection.sendAgain);
  const card = page.getByTestId('ZONE_CARD').filter({ hasText: 'Гараж' });
  await card.waitFor();
  const [drawn] = await readZones();
  // The lower right corner, at (200, 300), was pressed before the upper left one, at (100, 150).
  // Left must still be the north-western corner, with the greater latitude and the smaller
  // longitude, whatever the order of the presses.
  assert.ok(drawn!.leftLat > drawn!.rightLat! && drawn!.leftLon < drawn!.rightLon!);
  assert.deepEqual([drawn!.fenceType, drawn!.alarmType, drawn!.radius], [1, 0, 1]);

  await card.getByRole('button', { name: texts.common.edit }).click();
  await form.getByLabel(texts.myGarage.name, { exact: true }).fill('Гараж 2');
  await openMapStep();
  await pressMap(250, 350);
  await control('faults', {
    path: '*/electronic-fence/insert',
    times: 1,
    status: 200,
    body: { code: 'A00084' },
  });
  await Promise.all([page.getByText(messageCodes.A00084).waitFor(), save.click()]);
  // The refused edit must leave the stored zone exactly as it was drawn. The next save sends the
  // new name and corner without any input being repeated.
  assert.deepEqual(await readZones(), [drawn]);
  await save.click();
  await card.getByText('Гараж 2').waitFor();
  // The press on the map moved only one corner: leftLat is unchanged, while rightLon lies further
  // east. The single entry shows that the edit replaced the zone and did not add a second one.
  assert.deepEqual(
    (await readZones()).map(({ name, leftLat, rightLon }) => [name, leftLat, rightLon! > drawn!.rightLon!]),
    [['Гараж 2', drawn!.leftLat, true]],
  );

  await card.getByRole('switch').click();
  await card.getByText(texts.common.inactive).waitFor();
  assert.equal((await readZones())[0]!.state, 0);
  await card.getByRole('button', { name: texts.common.delete }).click();
  await page.getByRole('button', { name: texts.common.alertOK, exact: true }).click();
  await card.waitFor({ state: 'detached' });
  assert.deepEqual(await readZones(), []);
});

/** Runs in the page: replaces the camera by a drawing of the QR code cells in `globalThis.cameraCells`. */
const fakeCamera = `navigator.mediaDevices.getUserMedia = async () => {
  const canvas = Object.assign(document.createElement('canvas'), { width: 480, height: 480 });
  const context = canvas.getContext('2d');
  setInterval(() => {
    context.fillStyle = '#fff';
    context.fillRect(0, 0, 480, 480);
    context.fillStyle = '#000';
    globalThis.cameraCells?.forEach((row, y) => row.forEach((isDark, x) => isDark && context.fillRect(140 + 6 * x, 140 + 6 * y, 6, 6)));
  }, 100);
  return canvas.captureStream();
}`;

journey('an owner signs in on the car by its QR code, after an unrelated code and a refusal', async (app) => {
  const { page, texts } = app;
  const { qrScan, messageCodes } = texts.telematics;
  // Stores the cells of the code as rows of true and false in the page, where the drawing loop of
  // fakeCamera picks them up at its next turn. void keeps evaluate from returning the whole
  // object.
  const showToCamera = (code: string) =>
    page.evaluate((cameraCells) => void Object.assign(globalThis, { cameraCells }), encodeQR(code, 'raw'));
  const signIn = page.getByRole('button', { name: texts.auth.login.login, exact: true });
  // An init script runs only in pages loaded after it is added, so it must come before
  // startConnected.
  await page.addInitScript(fakeCamera);
  await startConnected(app);
  // The answer also holds the login code that this car accepts, which is then shown to the camera.
  // The refusal applies to the first confirmation only.
  const { loginCode } = await steerCar(app, { fail: { operation: 'confirmQRCodeLogin', code: 'A00274' } });
  await openRoute(page, 'ZeltoTelematicsQrCode');

  await showToCamera('https://example.com');
  await page.getByText(qrScan.wrongQr).waitFor();
  await showToCamera(loginCode);
  await Promise.all([page.getByText(messageCodes.A00274).waitFor(), signIn.click()]);
  // The second press needs no new code in front of the camera: the sign-in button must still work
  // after the refusal.
  await signIn.click();
  await page.getByTestId('ZELTO_QR_CODE').waitFor({ state: 'detached' });

  // The login code is replaced by "own" to make the calls comparable. The unrelated code also goes
  // to checkQRCode, and that call ends with ok although the app shows it as wrong. After the
  // refusal the code is checked once more before it is confirmed.
  assert.deepEqual(
    (await listCommands(app))
      .filter((call) => call.includes('QRCode'))
      .map((call) => call.replace(loginCode, 'own')),
    [
      'checkQRCode("https://example.com") ok',
      'checkQRCode("own") ok',
      'confirmQRCodeLogin("own") A00274',
      'checkQRCode("own") ok',
      'confirmQRCodeLogin("own") ok',
    ],
  );
});
