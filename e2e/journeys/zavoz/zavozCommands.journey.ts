/*
 * Drives the remote control of a simulated unit and checks what the app shows against the list of
 * commands that the unit received. `steerUnit` sets the outcome, the delay or the state, and has
 * to run before the action it should affect. Several journeys hold back requests or responses to
 * create a certain order, then release them and wait for the final button. The lists are compared
 * in full, so a command sent twice or by mistake fails a journey.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { untilDisabled, whenNotBusy } from '../../support/buttons';
import { hold, waitForHold } from '../../support/car';
import { delayRequests, delayResponses } from '../../support/delayRequests';
import { getMiddle, getTouchscreen } from '../../support/fingers';
import { type Journey, journey } from '../../support/journey';
import { returnAfterTenMinutes } from '../../support/lock';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt } from '../../support/startAt';
import { listUnitCommands, seededUnit, steerUnit, UNIT_VIN } from '../../support/unit';

/**
 * Opens the screen and returns locators for the engine button by its label. They are evaluated at
 * each use, so `start` stops matching once the button reads 'Stop', and waiting for `stop` means
 * waiting for a running engine.
 */
async function openRemoteControl(app: Journey) {
  await steerUnit(app, { delayMs: 0 });
  await startAt(app, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
  const engine = app.page.getByTestId('ZAVOZ_COMMAND.REMOTEON');
  const withLabel = (label: string) => whenNotBusy(engine.and(app.page.getByLabel(label, { exact: true })));
  // The app requests the position by itself.
  await retryUntilPasses(async () => assert.deepEqual(await listUnitCommands(app), ['POSITION SUCCESS']));
  return { start: withLabel('Start'), stop: withLabel('Stop'), spinner: engine.getByRole('progressbar') };
}

journey('a hold starts and stops the engine, and a failed command shows a message', async (app) => {
  const { page } = app;
  const { start, stop } = await openRemoteControl(app);

  // A plain click must not start the engine. The full list at the end proves it, since it contains
  // a single REMOTEON.
  await start.click();
  await hold(start);
  await page.getByText('The engine is successfully started').waitFor();

  // Applies to the next command, so the first hold on 'Stop' times out and the second succeeds.
  await steerUnit(app, { next: { outcome: 'timeout' } });
  await hold(stop);
  await page.getByText('Command has timed out').waitFor();

  await hold(stop);
  await start.waitFor();
  assert.deepEqual(await listUnitCommands(app), [
    'POSITION SUCCESS',
    'REMOTEON SUCCESS',
    'REMOTEOFF TIMEOUT',
    'REMOTEOFF SUCCESS',
  ]);
});

journey('a command with a slow response is sent once and does not delay other commands', async (app) => {
  const { page } = app;
  const { start, stop } = await openRemoteControl(app);
  const busyEngine = page.getByTestId('ZAVOZ_COMMAND.REMOTEON').and(page.locator('[aria-busy="true"]'));
  // Holds back just the requests whose body names REMOTEON. The horn uses the same address and
  // must get through.
  const letThrough = await delayRequests(
    page,
    '**/send-command',
    (request) => !!request.postData()?.includes('REMOTEON'),
  );

  await hold(start);
  await busyEngine.waitFor();
  await openRoute(page, 'Garage');
  // The screen has to be gone before it is opened again. Otherwise the wait for the busy button
  // could match the old one instead of showing that the new screen knows about the pending
  // command.
  await busyEngine.waitFor({ state: 'detached' });
  await openRoute(page, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
  await busyEngine.waitFor();
  await hold(page.getByTestId('ZAVOZ_COMMAND.HORN_ON'));
  await page.getByText(app.texts.telematics.commands.HORN_ON.success).waitFor();

  letThrough();
  await stop.waitFor();
  // The horn comes before the engine because the delayed request reached the unit last. A repeated
  // request after the return to the screen would add another REMOTEON.
  assert.deepEqual(await listUnitCommands(app), ['POSITION SUCCESS', 'HORN_ON SUCCESS', 'REMOTEON SUCCESS']);
});

journey('a position request by the app itself keeps no button busy', async (app) => {
  const { page } = app;
  await steerUnit(app, { delayMs: 0 });
  // Limited to POSITION, so another command that came first would not use up this outcome.
  await steerUnit(app, { next: { outcome: 'never', command: 'POSITION' } });
  const position = page.getByTestId('ZAVOZ_COMMAND.POSITION');
  // Registered before the start, since the app may send the request before `startAt` returns.
  const sent = page.waitForResponse(
    (response) => response.request().method() === 'POST' && response.url().endsWith('/send-command'),
  );
  const callApi = await startAt(app, 'News');
  await sent;

  // Started from another device. The response that reports this command also lists the position request.
  await steerUnit(app, { next: { outcome: 'never' } });
  const path = `/telematics/v1/security-objects/${seededUnit.unitId}/send-command`;
  await callApi(path, { mobileCode: 'REMOTEON' });
  // Both commands are still open here. The engine button must show a spinner while the position
  // button shows none, so the source of a command matters and not merely its state.
  assert.deepEqual(await listUnitCommands(app), ['POSITION SENT', 'REMOTEON SENT']);
  await openRoute(page, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
  await page.getByTestId('ZAVOZ_COMMAND.REMOTEON').getByRole('progressbar').waitFor();
  await whenNotBusy(position).waitFor();
  assert.equal(await position.getByRole('progressbar').count(), 0);
});

journey('a hold sends no command when the finger slides off or scrolls the page', async (app) => {
  const { page } = app;
  const { start, stop } = await openRemoteControl(app);
  const horn = page.getByTestId('ZAVOZ_COMMAND.HORN_ON');
  const fingers = await getTouchscreen(page);
  // Presses a button and returns its middle while the finger is still down. The trial click first
  // scrolls the button into view and waits until it can be pressed, because the coordinates would
  // be wrong if it moved afterwards. The caller has to lift the finger.
  const holdDown = async (button: Locator) => {
    await whenNotBusy(button).click({ trial: true });
    const middle = await getMiddle(button);
    await fingers.putDown(middle);
    await waitForHold(page);
    return { ...middle, up: (distance: number) => ({ ...middle, y: middle.y - distance }) };
  };

  // Just outside the button, which is 88 px wide, and far away from it.
  for (const distance of [50, 200]) {
    await fingers.moveTo((await holdDown(start)).up(distance));
    await fingers.lift();
  }
  // The page scrolls under the finger, and the button is hidden.
  await holdDown(start);
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, 400);
  // The button is no longer visible, so the wait asks for presence in the page; the default state
  // would never be reached.
  await start.and(page.locator('[aria-hidden="true"]')).waitFor({ state: 'attached' });
  await fingers.lift();
  // The browser uses the touch to scroll the page.
  await fingers.moveTo((await holdDown(horn)).up(100));
  await fingers.lift();

  await page.mouse.wheel(0, -2000);
  // A normal hold ends the journey. It shows that the cancelled ones left nothing stuck, and its
  // single REMOTEON proves that none of them sent a command.
  await holdDown(start);
  await fingers.lift();
  await stop.waitFor();
  assert.deepEqual(await listUnitCommands(app), ['POSITION SUCCESS', 'REMOTEON SUCCESS']);
});

journey('the result of a command still shows when the WebSocket was down at its end', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  expectConsoleErrors(/socket\.io/);
  const { start, stop, spinner } = await openRemoteControl(app);
  const progress = page.getByText('Starting...');
  await steerUnit(app, { next: { outcome: 'never' } });
  await hold(start);
  await spinner.waitFor();

  // On other screens a toast replaces the spinner.
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await progress.waitFor();
  await page.getByTestId('BACK_BUTTON').filter({ visible: true }).last().click();
  await progress.waitFor({ state: 'detached' });

  // New connections are held back before the current one is dropped, so the command ends while no
  // WebSocket can report it. Reopening the gateway earlier would let the ordinary push deliver the
  // result.
  const reopenGateway = await delayRequests(page, '**/socket.io/**');
  await control('gateway/drop', {});
  await steerUnit(app, { endCommands: true });
  reopenGateway();

  await page.getByText('The engine is successfully started').waitFor();
  await stop.waitFor();
});

journey('a late response does not overwrite a newer report about the engine', async (app) => {
  const { page } = app;
  const { start, stop } = await openRemoteControl(app);
  await start.waitFor();
  await openRoute(page, 'Garage');
  // The old screen must be closed before the delay is set, so that opening it again makes the
  // request for the statuses that gets held back.
  await start.waitFor({ state: 'detached' });
  const { letThrough, fetched } = await delayResponses(page, '**/statuses');
  await openRoute(page, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
  // The response has to be fetched before the state changes. Fetched later, it would already
  // contain RUNNING and could not overwrite anything.
  await fetched;
  await steerUnit(app, { state: { ENGINE_STATE: 'RUNNING' } });
  await stop.waitFor();
  // The wait is created before the response is released, because array elements are evaluated in
  // order.
  await Promise.all([page.waitForResponse('**/statuses'), letThrough()]);
  // When another screen has opened, the app has processed the response.
  await openRoute(page, 'ServiceMenu');
  await page.getByTestId('SERVICE_MENU').getByTestId('BACK_BUTTON').click();
  await stop.waitFor();
});

journey('the app requests the result of a command when no push reports it', async (app) => {
  const { page, texts } = app;
  const { start, stop } = await openRemoteControl(app);
  // The first request, right after the command, finds it still running.
  await steerUnit(app, { delayMs: 3000, next: { outcome: 'silent' } });
  await hold(start);
  await page.getByText(texts.telematics.commands.REMOTEON.success).waitFor();
  await stop.waitFor();
});

journey('after minutes in the background the engine button waits for a fresh status', async (app) => {
  const { page } = app;
  const { start } = await openRemoteControl(app);
  await start.waitFor();
  // Set while the app is still in front, so the request made on return is held. Until it is
  // answered, the old status must not offer 'Start'.
  const letThrough = await delayRequests(page, '**/statuses');
  await returnAfterTenMinutes(page);
  await start.waitFor({ state: 'detached' });
  letThrough();
  await start.waitFor();
});

for (const [name, url] of [
  ['status', '**/statuses'],
  ['list of units', '**/telematics/v1/security-objects?*'],
] as const) {
  journey(
    `the engine button is disabled while the ${name} cannot be loaded, until a retry works`,
    async (app) => {
      const { page, texts, expectConsoleErrors } = app;
      expectConsoleErrors(/status of 503/);
      await page.route(url, (route) => route.fulfill({ status: 503, body: '{}' }));
      // The engine runs from the beginning, so showing the ignition as off would be a false
      // statement made from missing data. The journey checks that this text is absent.
      await steerUnit(app, { state: { ENGINE_STATE: 'RUNNING' } });
      await startAt(app, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
      const retry = page.getByTestId('LOAD_FAILURE').getByRole('button', { name: texts.common.tryAgain });
      await retry.waitFor();
      const engine = page.getByTestId('ZAVOZ_COMMAND.REMOTEON');
      await untilDisabled(engine);
      assert.equal(await page.getByText(texts.telematics.remoteControl.ignitionOff).count(), 0);

      await page.unroute(url);
      await retry.click();
      // The label and the enabled state are required of the same element, so a button that already
      // reads 'Stop' but is still disabled does not pass.
      await engine
        .and(page.getByLabel('Stop', { exact: true }))
        .and(page.locator(':enabled'))
        .waitFor();
    },
  );
}

journey('a notice replaces the controls while the service is off or the phone is offline', async (app) => {
  const { page, texts, expectConsoleErrors } = app;
  expectConsoleErrors(/ERR_INTERNET_DISCONNECTED|socket\.io/i);
  const { remoteControl } = texts.telematics;
  const { start } = await openRemoteControl(app);
  const check = page.getByRole('button', { name: remoteControl.blockOfflineCommandAction });
  await start.waitFor();

  await steerUnit(app, { isServiceDisabled: true });
  // The app learns that the service is off from this attempt, after which the notice takes the
  // place of the controls. Checking again while it is still off must keep the notice.
  await hold(start);
  await check.click();
  await page.getByText(remoteControl.notAvailable, { exact: true }).waitFor();

  await steerUnit(app, { isServiceDisabled: false });
  await check.click();
  await start.waitFor();

  await page.context().setOffline(true);
  await page.getByText(remoteControl.networkOffline).waitFor();
  await start.waitFor({ state: 'detached' });
  await page.context().setOffline(false);
  await start.waitFor();
  // The hold made while the service was off must leave no command behind. Position requests may
  // occur any number of times, so they are accepted without counting.
  assert.ok((await listUnitCommands(app)).every((command) => command.startsWith('POSITION')));
});
