import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { untilDisabled, whenFree } from '../../support/buttons';
import { hold, waitOutHold } from '../../support/car';
import { delayRequests, delayResponses } from '../../support/delayRequests';
import { getFingers, getMiddle } from '../../support/fingers';
import { type Journey, journey } from '../../support/journey';
import { comeBackAfterMinutes } from '../../support/lock';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt } from '../../support/startAt';
import { listUnitCommands, seededUnit, steerUnit, UNIT_VIN } from '../../support/unit';

async function openRemoteControl(app: Journey) {
  await steerUnit(app, { delayMs: 0 });
  await startAt(app, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
  const engine = app.page.getByTestId('ZAVOZ_COMMAND.REMOTEON');
  const offering = (label: string) => whenFree(engine.and(app.page.getByLabel(label, { exact: true })));
  // The app asks for it by itself.
  await retryUntilPasses(async () => assert.deepEqual(await listUnitCommands(app), ['POSITION SUCCESS']));
  return { start: offering('Start'), stop: offering('Stop'), spinner: engine.getByRole('progressbar') };
}

journey('the engine is started and stopped by a hold, and a failure is told in words', async (app) => {
  const { page } = app;
  const { start, stop } = await openRemoteControl(app);

  await start.click();
  await hold(start);
  await page.getByText('The engine is successfully started').waitFor();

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

journey('a command is sent once, however late its answer comes, and keeps no other waiting', async (app) => {
  const { page } = app;
  const { start, stop } = await openRemoteControl(app);
  const busyEngine = page.getByTestId('ZAVOZ_COMMAND.REMOTEON').and(page.locator('[aria-busy="true"]'));
  const letThrough = await delayRequests(
    page,
    '**/send-command',
    (request) => !!request.postData()?.includes('REMOTEON'),
  );

  await hold(start);
  await busyEngine.waitFor();
  await openRoute(page, 'Garage');
  await busyEngine.waitFor({ state: 'detached' });
  await openRoute(page, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
  await busyEngine.waitFor();
  await hold(page.getByTestId('ZAVOZ_COMMAND.HORN_ON'));
  await page.getByText(app.texts.telematics.commands.HORN_ON.success).waitFor();

  letThrough();
  await stop.waitFor();
  assert.deepEqual(await listUnitCommands(app), ['POSITION SUCCESS', 'HORN_ON SUCCESS', 'REMOTEON SUCCESS']);
});

journey('a position that the app itself asks for keeps no button busy', async (app) => {
  const { page } = app;
  await steerUnit(app, { delayMs: 0 });
  await steerUnit(app, { next: { outcome: 'never', command: 'POSITION' } });
  const position = page.getByTestId('ZAVOZ_COMMAND.POSITION');
  const sent = page.waitForResponse(
    (answer) => answer.request().method() === 'POST' && answer.url().endsWith('/send-command'),
  );
  const ask = await startAt(app, 'News');
  await sent;

  // Started elsewhere: the screen hears of it by the very answer that names the position, too.
  await steerUnit(app, { next: { outcome: 'never' } });
  const path = `/telematics/v1/security-objects/${seededUnit.unitId}/send-command`;
  await ask(path, { mobileCode: 'REMOTEON' });
  assert.deepEqual(await listUnitCommands(app), ['POSITION SENT', 'REMOTEON SENT']);
  await openRoute(page, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
  await page.getByTestId('ZAVOZ_COMMAND.REMOTEON').getByRole('progressbar').waitFor();
  await whenFree(position).waitFor();
  assert.equal(await position.getByRole('progressbar').count(), 0);
});

journey('a finger that slides off or scrolls away sends nothing', async (app) => {
  const { page } = app;
  const { start, stop } = await openRemoteControl(app);
  const horn = page.getByTestId('ZAVOZ_COMMAND.HORN_ON');
  const fingers = await getFingers(page);
  const holdDown = async (button: Locator) => {
    await whenFree(button).click({ trial: true });
    const middle = await getMiddle(button);
    await fingers.putDown(middle);
    await waitOutHold(page);
    return { ...middle, up: (distance: number) => ({ ...middle, y: middle.y - distance }) };
  };

  // Just beside the button, which is 88 wide, and far from it.
  for (const distance of [50, 200]) {
    await fingers.moveTo((await holdDown(start)).up(distance));
    await fingers.lift();
  }
  // The page scrolls on under the finger, and the button fades.
  await holdDown(start);
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, 400);
  await start.and(page.locator('[aria-hidden="true"]')).waitFor({ state: 'attached' });
  await fingers.lift();
  // The page takes the touch for its own scrolling.
  await fingers.moveTo((await holdDown(horn)).up(100));
  await fingers.lift();

  await page.mouse.wheel(0, -2000);
  await holdDown(start);
  await fingers.lift();
  await stop.waitFor();
  assert.deepEqual(await listUnitCommands(app), ['POSITION SUCCESS', 'REMOTEON SUCCESS']);
});

journey('a command that ends while the gateway is down is still seen to its end', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  expectConsoleErrors(/socket\.io/);
  const { start, stop, spinner } = await openRemoteControl(app);
  const progress = page.getByText('Starting...');
  await steerUnit(app, { next: { outcome: 'never' } });
  await hold(start);
  await spinner.waitFor();

  // Elsewhere in the app a toast stands in for the spinner.
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await progress.waitFor();
  await page.getByTestId('BACK_BUTTON').filter({ visible: true }).last().click();
  await progress.waitFor({ state: 'detached' });

  const reopenGateway = await delayRequests(page, '**/socket.io/**');
  await control('gateway/drop', {});
  await steerUnit(app, { endCommands: true });
  reopenGateway();

  await page.getByText('The engine is successfully started').waitFor();
  await stop.waitFor();
});

journey('a response that is older than a report leaves the engine button as it is', async (app) => {
  const { page } = app;
  const { start, stop } = await openRemoteControl(app);
  await start.waitFor();
  await openRoute(page, 'Garage');
  await start.waitFor({ state: 'detached' });
  const { letThrough, fetched } = await delayResponses(page, '**/statuses');
  await openRoute(page, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
  await fetched;
  await steerUnit(app, { state: { ENGINE_STATE: 'RUNNING' } });
  await stop.waitFor();
  await Promise.all([page.waitForResponse('**/statuses'), letThrough()]);
  // Whatever the app does with the response is done before another screen has come.
  await openRoute(page, 'ServiceMenu');
  await page.getByTestId('SERVICE_MENU').getByTestId('BACK_BUTTON').click();
  await stop.waitFor();
});

journey('a result that was not pushed is read', async (app) => {
  const { page, texts } = app;
  const { start, stop } = await openRemoteControl(app);
  // The read that follows the command at once finds it still running.
  await steerUnit(app, { delayMs: 3000, next: { outcome: 'silent' } });
  await hold(start);
  await page.getByText(texts.telematics.commands.REMOTEON.success).waitFor();
  await stop.waitFor();
});

journey('after a long absence no engine button stands until the unit is read again', async (app) => {
  const { page } = app;
  const { start } = await openRemoteControl(app);
  await start.waitFor();
  const letThrough = await delayRequests(page, '**/statuses');
  await comeBackAfterMinutes(page);
  await start.waitFor({ state: 'detached' });
  letThrough();
  await start.waitFor();
});

journey('a unit whose state cannot be read offers no engine button until it is read again', async (app) => {
  const { page, texts, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503.*statuses/);
  await page.route('**/statuses', (route) => route.fulfill({ status: 503, body: '{}' }));
  await steerUnit(app, { state: { ENGINE_STATE: 'RUNNING' } });
  await startAt(app, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
  const retry = page.getByTestId('LOAD_FAILURE').getByRole('button', { name: texts.common.tryAgain });
  await retry.waitFor();
  const engine = page.getByTestId('ZAVOZ_COMMAND.REMOTEON');
  await untilDisabled(engine);
  assert.equal(await page.getByText(texts.telematics.remoteControl.ignitionOff).count(), 0);

  await page.unroute('**/statuses');
  await retry.click();
  await engine
    .and(page.getByLabel('Stop', { exact: true }))
    .and(page.locator(':enabled'))
    .waitFor();
});

journey('a disabled service and a lost network each take the place of the controls', async (app) => {
  const { page, texts, expectConsoleErrors } = app;
  expectConsoleErrors(/ERR_INTERNET_DISCONNECTED|socket\.io/i);
  const { remoteControl } = texts.telematics;
  const { start } = await openRemoteControl(app);
  const check = page.getByRole('button', { name: remoteControl.blockOfflineCommandAction });
  await start.waitFor();

  await steerUnit(app, { isServiceDisabled: true });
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
  assert.ok((await listUnitCommands(app)).every((command) => command.startsWith('POSITION')));
});
