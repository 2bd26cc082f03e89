/*
 * Checks how the controls of the car behave when its state is late, outdated or contradicted by a
 * lost response. The journeys hold requests back or drop messages, change the sandbox car behind
 * the app's back, and then watch the buttons turn busy or settle on a new caption. Interception
 * has to be set up before the action whose request it should catch. Several journeys finish with
 * the list of commands the car received, which shows the presses that had an effect.
 */
import assert from 'node:assert/strict';

import { whenNotBusy } from '../../support/buttons';
import {
  dropStateMessages,
  enterAccessCode,
  hold,
  listCommands,
  steerCar,
  waitForHold,
} from '../../support/car';
import { delayRequests } from '../../support/delayRequests';
import { type Journey, journey } from '../../support/journey';
import { returnAfterTenMinutes, returnToApp } from '../../support/lock';
import { openRoute, startAt } from '../../support/startAt';

const READ = '**/sandbox/car/getVehicleState';

function findButtons({ page }: Journey) {
  const button = (name: string) => page.getByTestId(`ZELTO_${name}_BUTTON`);
  // The caption names what a hold would do next, not the present state: `Stop` means the engine
  // runs, `Close` that the doors are unlocked.
  const showing = (name: string, caption: string) =>
    button(name).and(page.getByLabel(caption, { exact: true }));
  const busy = (name: string) => button(name).and(page.locator('[aria-busy="true"]'));
  return { button, showing, busy };
}

journey('the engine and lock buttons do nothing until the state of the car has loaded', async (app) => {
  const { page, texts } = app;
  const { button, showing, busy } = findButtons(app);
  await steerCar(app, {
    delayMs: 0,
    omitState: true,
    state: { engineState: true, doorsUnlocked: true },
    fail: { operation: 'getVehicleState', code: 'CV10', times: 2 },
  });
  await dropStateMessages(page);
  const letThrough = await delayRequests(page, READ);
  await startAt(app, 'Garage');

  await busy('ENGINE').waitFor();
  // Bare mouse events reach a button in any state, whereas a Playwright click would wait for it to
  // be enabled. They go to the centre of the box: x 10 and width 40 give 30.
  const { x, y, width, height } = (await button('LOCK').boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await waitForHold(page);
  await page.mouse.up();
  // Finding the car does not depend on its state, so this hold works while the read is still held
  // back. Its command is later the only one listed, which proves that the press on the lock was
  // ignored.
  await hold(button('FIND_CAR'));
  await enterAccessCode(page);
  await page.getByTestId('ZELTO_CODE_SETUP').waitFor({ state: 'detached' });

  letThrough();
  const retry = page.getByTestId('LOAD_FAILURE').getByRole('button', { name: texts.common.tryAgain });
  await retry.waitFor();
  assert.equal(await button('ENGINE').count(), 0);
  // The retry button is left alone: coming back to the app must be enough to read the state again.
  await returnToApp(page);
  await whenNotBusy(showing('ENGINE', 'Stop')).waitFor();
  await whenNotBusy(showing('LOCK', 'Close')).waitFor();
  assert.deepEqual(await listCommands(app), ['hornAndBlinkFlashlights() ok']);
});

journey('the entry to the telematics stays in its place while the data of the car loads', async (app) => {
  const { page, texts } = app;
  const { busy } = findButtons(app);
  await dropStateMessages(page);
  const sendPermissions = await delayRequests(page, '**/zelto/vehicle/permissions*');
  const sendState = await delayRequests(page, READ);
  await startAt(app, 'Garage');
  const entry = page.getByText(texts.telematics.remoteControl.goToRemoteControl);
  // Measured against the carousel, so a shift of both together does not count. A top of 612.4 and
  // a bottom of 580.1 give 32.
  const getDistanceToCars = () =>
    entry.evaluate((node) => {
      const cars = document.querySelector('[data-testid="CAR_CAROUSEL"]')!;
      return Math.round(node.getBoundingClientRect().top - cars.getBoundingClientRect().bottom);
    });

  // Taken while permissions and state are both held back; each is then released alone to see which
  // one moves the entry.
  const distance = await getDistanceToCars();
  sendPermissions();
  await busy('ENGINE').waitFor();
  assert.equal(await getDistanceToCars(), distance, 'the quick actions have moved it');
  sendState();
  await page.getByTestId('ZELTO_RESOURCES').waitFor();
  assert.equal(await getDistanceToCars(), distance, 'the cards have moved it');
});

journey('after minutes in the background the buttons wait for the current state', async (app) => {
  const { page } = app;
  const { showing, busy } = findButtons(app);
  await steerCar(app, { delayMs: 0 });
  await dropStateMessages(page);
  await startAt(app, 'Garage');
  await whenNotBusy(showing('ENGINE', 'Start')).waitFor();
  // With the messages dropped, the app cannot learn of this change until it reads the state again.
  await steerCar(app, { state: { engineState: true, doorsUnlocked: true } });

  const letThrough = await delayRequests(page, READ);
  await returnAfterTenMinutes(page);
  await busy('ENGINE').waitFor();
  await busy('LOCK').waitFor();
  letThrough();
  await whenNotBusy(showing('ENGINE', 'Stop')).waitFor();
  await whenNotBusy(showing('LOCK', 'Close')).waitFor();
});

journey('a running engine can be stopped although the response to its start was lost', async (app) => {
  const { page } = app;
  const { button, showing } = findButtons(app);
  await steerCar(app, { delayMs: 0 });
  await startAt(app, 'Garage');
  await whenNotBusy(showing('ENGINE', 'Start')).waitFor();
  // The command reaches the car, but the route is never fulfilled, so the page gets no response.
  // State messages are not dropped in this journey and can still tell that the engine runs.
  await page.route('**/sandbox/car/startEngine', async (route) => void (await route.fetch()));

  await hold(button('ENGINE'));
  await enterAccessCode(page);
  await page.getByText('The engine is successfully started').waitFor();
  await hold(showing('ENGINE', 'Stop'));
  await whenNotBusy(showing('ENGINE', 'Start')).waitFor();
  assert.deepEqual(await listCommands(app), ['startEngine(10) ok', 'stopEngine() ok']);
});

journey('a hold is cancelled when the car locks itself meanwhile, so it is not unlocked', async (app) => {
  const { page } = app;
  const { button, showing } = findButtons(app);
  await steerCar(app, { delayMs: 0, state: { doorsUnlocked: true } });
  await startAt(app, 'Garage');
  await whenNotBusy(showing('LOCK', 'Close')).hover();
  await page.mouse.down();
  await waitForHold(page);
  // The hold began as a request to lock. If it went on after the car locked itself, the same
  // button would now unlock.
  await steerCar(app, { state: { doorsUnlocked: false } });
  await showing('LOCK', 'Open').waitFor();
  await page.mouse.up();

  await hold(button('WINDOWS'));
  await enterAccessCode(page);
  await button('WINDOWS').and(page.locator('[aria-pressed="true"]')).waitFor();
  assert.deepEqual(await listCommands(app), ['ventilateWindows() ok']);
});

journey('the climate button is still busy when the screen is left and opened again', async (app) => {
  const { page } = app;
  await steerCar(app, { delayMs: 0 });
  await startAt(app, 'ZeltoTelematicsClimateControl');
  const power = page.getByTestId('CLIMATE.isClimateControlEnabled');
  const letThrough = await delayRequests(page, '**/sandbox/car/controlClimate');
  const sent = page.waitForRequest('**/sandbox/car/controlClimate');
  await power.click();
  await enterAccessCode(page);
  await sent;

  await page.getByTestId('BACK_BUTTON').filter({ visible: true }).last().click();
  // The screen must be gone from the page before it is opened again, otherwise the busy look could
  // come from the old one.
  await power.waitFor({ state: 'detached' });
  await openRoute(page, 'ZeltoTelematicsClimateControl');
  await power.and(page.locator('[aria-pressed="mixed"]:disabled')).waitFor();
  letThrough();
  await power.and(page.locator('[aria-pressed="true"]:enabled')).waitFor();
});
