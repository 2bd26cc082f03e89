/*
 * Covers what the PIN lock does to the rest of the app: the previous screen, open overlays, a
 * button being held and a command waiting for its code. The journeys put the app in some state,
 * lock it with `returnWhenLocked`, then create or enter the PIN and look at what is left. A first
 * lock without a stored PIN leads to creating one, while later locks ask for it. Two further
 * journeys cover sessions whose tokens are revoked or incomplete.
 */
import assert from 'node:assert/strict';

import { whenNotBusy } from '../../support/buttons';
import { enterAccessCode, hold, listCommands, steerCar, waitForHold } from '../../support/car';
import { communityProfileOfGuest, journey } from '../../support/journey';
import { createPin, pressKeys, returnWhenLocked } from '../../support/lock';
import { signIn } from '../../support/signedIn';
import { openRoute, startAt } from '../../support/startAt';
import { pressBack, waitForTransient } from '../../support/transients';
import { listUnitCommands, steerUnit, UNIT_VIN } from '../../support/unit';

journey(
  'a user creates a PIN, unlocks the app with it later, and returns to the previous screen',
  async (app) => {
    const { page, open } = app;
    await page.clock.install();
    await signIn(app, { isUnlocked: true });
    await open('arvel://conditions');
    const previousScreen = page.getByText('Пользовательское соглашение', { exact: true });
    await previousScreen.waitFor();

    await returnWhenLocked(page);
    await page.getByText('Create a PIN').waitFor();
    await page.waitForURL(/Lock$/);
    // Back must not leave the lock, as the digits typed next still have to reach the PIN input.
    await pressBack(page);
    // The fifth digit is the first one of the repeated PIN.
    await page.keyboard.type('12341');
    await page.getByText('Repeat a PIN').waitFor();
    // With the 1 already typed, the repeated PIN becomes 1235 against 1234, so the two differ in
    // the last digit.
    await page.keyboard.type('235');
    await page.getByText("The PINs don't match").waitFor();
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.getByText('Create a PIN').waitFor();
    const greeting = page.getByText(/Good (morning|afternoon|evening|night),\nВера/);
    // The PIN and its repetition are typed in one go inside `cause`, so the wait covers the brief
    // greeting from its beginning.
    await waitForTransient(greeting, { cause: () => page.keyboard.type('24682468') });
    await previousScreen.waitFor();

    const stored = await page.evaluate(() => JSON.stringify({ ...localStorage }));
    // The word boundaries let 2468 match as a value of its own, but not inside a longer run of
    // digits such as 1724680.
    assert.doesNotMatch(stored, /\b2468\b/, 'the digits must not be stored');

    await returnWhenLocked(page);
    await page.getByText('Weclome').waitFor();
    await pressKeys(page, '2469');
    await page.getByText('Wrong PIN').waitFor();
    await page.getByRole('button', { name: 'Try again' }).click();
    // Three digits do not complete the PIN. The fourth is left for `cause`, so that a single key
    // press brings up the greeting.
    await pressKeys(page, '246');
    await waitForTransient(greeting, {
      cause: () => pressKeys(page, '8'),
      look: async () => {
        await pressBack(page);
        assert.ok(await greeting.isVisible(), 'Back must not close the greeting');
      },
    });
    await previousScreen.waitFor();
  },
);

journey('a session that was revoked ends at the start, and the app asks for no PIN', async (app) => {
  const { page, open, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 40\d/);
  // The token expires so soon that the first request renews it.
  await control('tokens', { lifeSeconds: 60 });
  await signIn(app);
  // Revoking comes after the sign-in, so the app starts with stored tokens that the server no
  // longer accepts.
  await control('tokens', { revoke: true });
  await open();
  await page.getByTestId('LOGIN_BY_PHONE').getByText('Your session has ended').waitFor();
  assert.equal(await page.getByTestId('PIN_INPUT').count(), 0);
});

journey('the lock closes open menus, pickers and dialogs without confirming them', async (app) => {
  const { page, open } = app;
  await page.clock.install();
  await signIn(app, { isUnlocked: true });
  await open('arvel://developer/gallery');
  // Each entry holds a gallery section, the control that opens an overlay, and an element that
  // exists while the overlay is open. `as const` keeps the entries typed as tuples for the
  // destructuring below.
  const overlays = [
    ['Headers and menus', page.getByTestId('MORE'), page.getByRole('button', { name: 'Поделиться' })],
    ['Dropdown and accordion', page.getByLabel('Год выпуска'), page.getByRole('radio', { name: '2020' })],
    ['Pickers', page.getByLabel('Дата визита'), page.locator('input[type=date]')],
    [
      'Uploads and file picker',
      page.getByLabel('Страницы документа'),
      page.getByText('Cancel', { exact: true }),
    ],
  ] as const;

  for (const [index, [section, opener, overlay]] of overlays.entries()) {
    await page.getByText(section, { exact: true }).click();
    await opener.first().click();
    await overlay.waitFor();

    await returnWhenLocked(page);
    await page.getByTestId('PIN_INPUT').waitFor();
    // The overlay has to disappear while the lock is still shown. The count after unlocking then
    // checks that it was closed and not merely hidden until the return.
    await overlay.waitFor({ state: 'detached' });
    // In the first round no PIN exists yet, so it is created. The later rounds enter the same PIN.
    await (index === 0 ? createPin(page) : pressKeys(page, '2468'));
    await page.getByTestId('GALLERY').waitFor();
    assert.equal(await overlay.count(), 0, `${section}: the overlay has come back`);
  }
});

journey('the lock cancels a hold, but not a command that waits for its access code', async (app) => {
  const { page } = app;
  await steerCar(app, { delayMs: 0 });
  await steerUnit(app, { delayMs: 0 });
  await startAt(app, 'ZavozTelematicsRemoteControl', { vin: UNIT_VIN });
  const unitEngine = whenNotBusy(page.getByTestId('ZAVOZ_COMMAND.REMOTEON'));
  // The trial click waits until the button can be used without pressing it. The real press is made
  // with the mouse, to keep it down while the app locks.
  await unitEngine.click({ trial: true });
  await unitEngine.hover();
  await page.mouse.down();
  await waitForHold(page);
  await returnWhenLocked(page);
  await page.getByTestId('PIN_INPUT').waitFor();
  // The button is released after the lock has appeared, so neither the hold nor its end may send
  // the engine command.
  await page.mouse.up();
  await createPin(page);
  await unitEngine.waitFor();
  // The position request is the sole entry, which shows that the interrupted hold sent nothing.
  assert.deepEqual(await listUnitCommands(app), ['POSITION SUCCESS']);

  await openRoute(page, 'Garage');
  await page.getByTestId('ZELTO_RESOURCES').waitFor();
  await hold(page.getByTestId('ZELTO_ENGINE_BUTTON'));
  await page.getByTestId('ZELTO_CODE_SETUP').waitFor();
  // Here the hold is complete and the command waits for its access code, so it has to survive the
  // lock and run once the code is entered.
  await returnWhenLocked(page);
  await pressKeys(page, '2468');
  await enterAccessCode(page);
  await page.getByTestId('ZELTO_ENGINE_BUTTON').and(page.locator('[aria-pressed="true"]')).waitFor();
  assert.deepEqual(await listCommands(app), ['startEngine(10) ok']);
});

journey('an access token without a refresh token is not sent with any request', async (app) => {
  const { page, open, expectConsoleErrors } = app;
  expectConsoleErrors(communityProfileOfGuest);
  await signIn(app);
  await open();
  await page.getByTestId('PIN_INPUT').waitFor();
  await page.evaluate(() => localStorage.removeItem('profile:refresh_token'));
  const signedRequests: string[] = [];
  // The token is removed while the app's origin is still loaded, because storage belongs to that
  // origin. Leaving the page then ends the running app, and the listener added next hears just the
  // new start.
  await page.goto('about:blank');
  page.on('request', (request) => {
    if (request.headers().authorization) signedRequests.push(request.url());
  });

  await open('arvel://conditions');
  await page.getByText('Пользовательское соглашение', { exact: true }).waitFor();
  assert.deepEqual(signedRequests, []);
});
