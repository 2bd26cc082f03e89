/*
 * Presses a car's remote-control buttons in a browser and compares what the screen shows with the
 * commands the simulated car has logged. Every journey but the last begins with openGarage, which
 * opens the garage and hands back locators for the buttons and the code screen. Between steps,
 * steerCar changes how the car answers, and delayRequests holds a request until the returned
 * function is called. Both must be set up before the press they are meant to affect.
 */
import assert from 'node:assert/strict';

import { SEEDED_ACCESS_CODE } from '@sandbox/data/telematics/zelto';
import { users } from '@sandbox/data/users';

import { whenNotBusy } from '../../support/buttons';
import { enterAccessCode, hold, listCommands, steerCar, waitForHold } from '../../support/car';
import { delayRequests } from '../../support/delayRequests';
import { type Journey, journey } from '../../support/journey';
import { createApiCallerAs } from '../../support/signedIn';
import { openRoute, startAt, untilAt } from '../../support/startAt';

/** The first owner's car that can be activated. */
const OTHER_VIN = 'XAVX14A22K0000103';

/**
 * The delay is set to zero before the garage opens, and the wait for ZELTO_RESOURCES makes sure
 * the buttons are on the screen before a journey uses them.
 */
async function openGarage(app: Journey) {
  await steerCar(app, { delayMs: 0 });
  await startAt(app, 'Garage');
  const { page } = app;
  await page.getByTestId('ZELTO_RESOURCES').waitFor();
  const button = (name: string) => page.getByTestId(`ZELTO_${name}_BUTTON`);
  // Matches only when the pressed state is right and the button is no longer busy, so waiting for
  // it also waits for the end of a running command.
  const shows = (name: string, isActive: boolean) =>
    button(name)
      .and(page.locator(`[aria-pressed="${isActive}"][aria-busy="false"]`))
      .waitFor();
  return { button, shows, codeScreen: page.getByTestId('ZELTO_CODE_SETUP') };
}

journey('the engine starts only after a full hold and the right access code', async (app) => {
  const { page } = app;
  const { button, shows, codeScreen } = await openGarage(app);

  // A click is shorter than a full hold and must send nothing. The hold then opens the code
  // screen, and Back must drop the command. The empty list after the wrong code covers all three
  // attempts.
  await button('ENGINE').click();
  await hold(button('ENGINE'));
  await codeScreen.getByRole('button', { name: 'Back' }).click();
  await shows('ENGINE', false);

  await hold(button('ENGINE'));
  await enterAccessCode(page, '111111');
  await page.getByText('The car control code is incorrect').waitFor();
  assert.deepEqual(await listCommands(app), []);
  // The code screen is still open after the wrong code, so the right one completes the same
  // command without another hold.
  await enterAccessCode(page);
  await page.getByText('The engine is successfully started').waitFor();
  await shows('ENGINE', true);

  // A touchcancel event sends nothing. A lifted finger and a released key send the command.
  const touches = await page.context().newCDPSession(page);
  // The cancelled touch comes first. Only one unlockDoors() is expected at the end, which proves
  // that this first touch sent no command.
  for (const type of ['touchCancel', 'touchEnd'] as const) {
    // A trial click does only Playwright's checks, such as that the button is visible and has
    // stopped moving. The box read next is then the place where the finger really lands.
    await button('LOCK').click({ trial: true });
    const { x, y } = (await button('LOCK').boundingBox())!;
    await touches.send('Input.dispatchTouchEvent', {
      type: 'touchStart',
      touchPoints: [{ x: x + 25, y: y + 25 }],
    });
    await waitForHold(page);
    await touches.send('Input.dispatchTouchEvent', { type, touchPoints: [] });
  }
  await shows('LOCK', true);
  // Keyboard events go to the focused element, so the button needs the focus before Enter is held.
  await button('WINDOWS').focus();
  await page.keyboard.down('Enter');
  await waitForHold(page);
  await page.keyboard.up('Enter');
  await shows('WINDOWS', true);
  assert.deepEqual(await listCommands(app), [
    'startEngine(10) ok',
    'unlockDoors() ok',
    'ventilateWindows() ok',
  ]);
});

journey('an expired task asks for the access code, and an expired token is renewed once', async (app) => {
  const { page } = app;
  const { button, shows } = await openGarage(app);
  await hold(button('LOCK'));
  await enterAccessCode(page);
  await shows('LOCK', true);

  // The doors have just been unlocked, so the car refuses the engine with code 11. No access code
  // is entered here, because the task from the first command is still valid.
  await hold(button('ENGINE'));
  await page.getByText('The door is not locked').waitFor();

  // One hold leads to two openWindows() entries: the first fails with A00089, then the app asks
  // for the code and sends the command again by itself.
  await steerCar(app, { expireTask: true, omitState: true });
  await button('WINDOWS').click();
  await hold(page.getByRole('dialog').getByRole('button', { name: 'Open' }));
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await enterAccessCode(page);
  await shows('WINDOWS', true);

  // Here lockDoors() fails with A00000 and is repeated without any question to the user.
  await steerCar(app, { expireToken: true });
  await hold(button('LOCK'));
  await shows('LOCK', false);
  // Three failures are prepared, which is more than the two openPowerTrunkDoor() calls expected
  // below. After one repeat the app must give up and show the message; another try would add a
  // third entry.
  await steerCar(app, { fail: { code: 'A00000', times: 3 } });
  await hold(button('TRUNK'));
  await page.getByText('token expired, please log in again').waitFor();

  assert.deepEqual(await listCommands(app), [
    'unlockDoors() ok',
    'startEngine(10) 11',
    'openWindows() A00089',
    'openWindows() ok',
    'lockDoors() A00000',
    'lockDoors() ok',
    'openPowerTrunkDoor() A00000',
    'openPowerTrunkDoor() A00000',
  ]);
});

journey('a running command keeps all buttons of its part busy on every screen', async (app) => {
  const { page } = app;
  const { button, shows, codeScreen } = await openGarage(app);
  // Holding the request keeps the engine command running until the next screen has opened. With no
  // delay in the car it could otherwise end before the busy state is checked.
  const letThrough = await delayRequests(page, '**/sandbox/car/startEngine');

  await hold(button('ENGINE'));
  await enterAccessCode(page);
  // Otherwise it would stay open below the next screen.
  await codeScreen.waitFor({ state: 'detached' });
  await openRoute(page, 'ZeltoTelematicsMainControl');
  const screen = page.getByTestId('ZELTO_MAIN_CONTROL');
  // Looks only inside the new screen, and 'attached' accepts a button that is in the page even if
  // it is not visible.
  const untilIs = (state: string, name: string) =>
    screen.getByTestId(`ZELTO_${name}_BUTTON`).and(page.locator(state)).waitFor({ state: 'attached' });
  await untilIs('[aria-busy="true"]', 'ENGINE');
  letThrough();
  await page.getByText('The engine is successfully started').waitFor();

  for (const name of ['WINDOWS', 'SUNROOF']) {
    await steerCar(app, { expireTask: true });
    await whenNotBusy(screen.getByTestId(`ZELTO_${name}_BUTTON`)).click();
    await hold(page.getByRole('dialog').getByRole('button', { name: 'Open' }));
    await codeScreen.waitFor();
    // The button is busy already while the code is being asked for, before the command can
    // succeed.
    await untilIs('[aria-busy="true"]', name);
    await enterAccessCode(page);
    await untilIs('[aria-pressed="true"][aria-busy="false"]', name);
  }
  await openRoute(page, 'Garage');
  await shows('ENGINE', true);
});

journey('a command is sent when its access code is confirmed, also from another screen', async (app) => {
  const { page } = app;
  const { button, codeScreen } = await openGarage(app);
  const letThrough = await delayRequests(page, '**/vehicle/check-password');

  await hold(button('ENGINE'));
  // The listener is set up before the code is entered, or a fast request could be missed.
  const checking = page.waitForRequest('**/vehicle/check-password');
  await enterAccessCode(page);
  await checking;
  await openRoute(page, 'ServiceMenu');
  await page.getByTestId('SERVICE_MENU').waitFor();
  // The answer to the code check arrives only now, on another screen, and the engine command must
  // still follow.
  letThrough();
  await page.getByText('The engine is successfully started').waitFor();
  await page.getByTestId('SERVICE_MENU').getByTestId('BACK_BUTTON').click();
  await codeScreen.waitFor({ state: 'detached' });
  assert.deepEqual(await listCommands(app), ['startEngine(10) ok']);
});

journey('a command that is dropped because another car is chosen is reported', async (app) => {
  const { page, texts } = app;
  const owner = users[0]!;
  const callApi = await createApiCallerAs(app, owner);
  // The second car gets an account with the same phone and access code before the garage opens, so
  // the later switch lands on a car with working buttons.
  await callApi('/telematics/v1/zelto/account', {
    vin: OTHER_VIN,
    phone: owner.phone,
    password: SEEDED_ACCESS_CODE,
  });
  const { button, shows } = await openGarage(app);
  await hold(button('ENGINE'));
  await enterAccessCode(page);
  await shows('ENGINE', true);

  // The expired task makes the car refuse stopEngine, so the app would have to ask for the code
  // and send it again. The answer is held until the other car is chosen, when a repeat must no
  // longer happen.
  await steerCar(app, { expireTask: true });
  const letThrough = await delayRequests(page, '**/sandbox/car/stopEngine');
  await hold(button('ENGINE'));
  await page.getByText('Stopping...').waitFor();
  await page.getByTestId('CAR_CAROUSEL').getByText('ARVEL X14').scrollIntoViewIfNeeded();
  // The engine of the other car is off, so this shows that the switch is complete. It must come
  // before letThrough.
  await shows('ENGINE', false);
  letThrough();
  // The message names the first car, although the other one is now on the screen.
  await page.getByText(`Семейный X12: ${texts.telematics.messageCodes.notSent}`).waitFor();
  assert.deepEqual(await listCommands(app, OTHER_VIN), []);
});

journey('after the access code the map shows the car, and no dialog stays open', async (app) => {
  const { page } = app;
  const { button, codeScreen } = await openGarage(app);
  await button('FIND_CAR').click();
  await page.getByRole('button', { name: 'Find the car on map' }).click();
  await codeScreen.waitFor();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await enterAccessCode(page);
  // No route is opened here: the app itself must go on to the map after the code.
  await untilAt(page, 'ZeltoTelematicsMap');
});

journey('a command that ends after the sign-out shows and stores nothing', async (app) => {
  const { page, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 401/);
  const { button } = await openGarage(app);
  const letThrough = await delayRequests(page, '**/sandbox/car/startEngine');

  await hold(button('ENGINE'));
  await enterAccessCode(page);
  await page.getByText('Starting...').waitFor();
  await openRoute(page, 'Logout');
  // These waits remove the garage, the sign-out screen and the old toast, so a toast found later
  // can only come from the late response.
  await button('ENGINE').waitFor({ state: 'detached' });
  await page.getByTestId('LOGOUT').waitFor({ state: 'detached' });
  await page.getByText('Starting...').waitFor({ state: 'detached' });
  // The wait for the response is listed first, so it is listening before the request is released.
  await Promise.all([page.waitForResponse('**/sandbox/car/startEngine'), letThrough()]);
  // When another screen has opened, the app has processed the response.
  await openRoute(page, 'ServiceMenu');
  await page.getByTestId('SERVICE_MENU').waitFor();

  assert.equal(await page.getByText(/^(Starting\.\.\.|The engine is successfully started)$/).count(), 0);
  // The late response must not write a task or token back into the storage after the sign-out.
  const keys = await page.evaluate(() => Object.keys(localStorage).join());
  assert.doesNotMatch(keys, /task_id|telematics_token/);
});

journey('a car that failed to connect shows a message, and connects after a tap', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503/);
  await control('faults', { path: '/telematics/v1/zelto/account/login', method: 'POST', status: 503 });
  await startAt(app, 'Garage');
  const notice = page
    .getByTestId('LOAD_FAILURE')
    .filter({ hasText: texts.telematics.remoteControl.unreachable });
  await notice.waitFor();

  await control('reset', {});
  // The list of cars also starts an attempt when it arrives, so the button may already be gone.
  const engine = page.getByTestId('ZELTO_ENGINE_BUTTON');
  await notice.or(engine).waitFor();
  const retry = notice.getByRole('button');
  // The notice may vanish between the check and the click, so a failed click is ignored after one
  // second and the loop looks for the engine button again.
  while (!(await engine.isVisible())) await retry.click({ timeout: 1000 }).catch(() => undefined);
  assert.equal(await notice.count(), 0);
});
