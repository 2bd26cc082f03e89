/*
 * Drives the app in a browser and checks that its lock and its sign-out hold under unusual
 * conditions. The journeys bring the app to a known state and then disturb it with the page's
 * clock, a push or faults set through `control`. A refusal is proved by what the page shows and
 * often also by the requests or commands that did not arrive. The last journey is about
 * connections: it replaces the responses of the API by a web page.
 */
import assert from 'node:assert/strict';

import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';

import { whenNotBusy } from '../../support/buttons';
import { hold } from '../../support/car';
import { delayRequests } from '../../support/delayRequests';
import { closeDialog } from '../../support/forms';
import { communityProfileOfGuest, garageOfGuest, journey, type Journey } from '../../support/journey';
import { createPin, pressKeys, returnWhenLocked } from '../../support/lock';
import { mockNotifications, receivePush, tapPush } from '../../support/pushes';
import { signIn } from '../../support/signedIn';
import { openRoute, prepareStart, start, startAt, untilAt } from '../../support/startAt';
import { listUnitCommands, steerUnit, UNIT_VIN } from '../../support/unit';

// What a person must not be able to do with somebody else's phone.

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

journey('setting the clock back, and then right again, does not unlock the app', async (app) => {
  const { page, open } = app;
  // Installed before the app is opened, so that the app's code sees the controlled clock from its
  // first line.
  await page.clock.install();
  await prepareStart(app, {});
  await start(app, {});

  // `Date.now()` runs in the test process, which the page's clock does not affect. The first round
  // is a day back, the second is the right time again, and both must end at the PIN.
  for (const time of [Date.now() - DAY, Date.now()]) {
    // Leave the app before the clock changes, because leaving extends the unlock.
    await page.goto('about:blank');
    await page.clock.setSystemTime(time);
    await open();
    await page.getByTestId('PIN_INPUT').waitFor();
  }
});

journey('a command that waits for a new token is not sent when the renewal locks the app', async (app) => {
  const { page } = app;
  await page.clock.install();
  await steerUnit(app, { delayMs: 0 });
  await startAt(
    app,
    'ZavozTelematicsRemoteControl',
    { vin: UNIT_VIN },
    // An expired token, which the app renews at once. The next renewal then detects that the clock was set back.
    { store: { [`general:${GeneralStorageKeysEnum.ACCESS_TOKEN_EXPIRE}`]: 1 } },
  );
  const engine = page.getByTestId('ZAVOZ_COMMAND.REMOTEON');
  // A trial click waits until the button can be clicked but does not press it, so no command
  // starts yet.
  await whenNotBusy(engine).click({ trial: true });
  // Holds the token request until `renew()` is called. This is set up after the start, so the
  // renewal of the expired token is not held.
  const renew = await delayRequests(page, '**/oauth2/token');
  await page.clock.setSystemTime(Date.now() - HOUR);
  // The wait is registered before the button is held; the other way round, the request could be
  // gone before anybody listens.
  await Promise.all([page.waitForRequest('**/oauth2/token'), hold(engine)]);
  await renew();
  await createPin(page);
  await whenNotBusy(engine).waitFor();
  // The app is unlocked again by now, so a command that was merely postponed would show up in this
  // list beside the position request.
  assert.deepEqual(await listUnitCommands(app), ['POSITION SUCCESS']);
});

journey('changing the access code, the password or the phone number requires the PIN', async (app) => {
  const { page, texts, control } = app;
  const { settings, codeSetup } = texts.telematics;
  const pad = page.getByTestId('PIN_INPUT');
  await startAt(app, 'ZeltoTelematicsSettings');
  await returnWhenLocked(page);
  await createPin(page);

  await page.getByTestId('ZELTO_SETTINGS').getByRole('button', { name: settings.changePassword }).click();
  await pad.waitFor();
  // `count()` does not wait, so the pad must be visible first. Otherwise a zero could just mean
  // that the screen has not been drawn yet.
  assert.equal(await page.getByTestId('CODE_INPUT').count(), 0);
  // A wrong PIN comes first: it must lead to the repeat button and not to the code form.
  await pressKeys(page, '1111');
  await page.getByRole('button', { name: texts.lock.buttons.repeat }).click();
  await pressKeys(page, '2468');
  await page.getByText(codeSetup.hint).waitFor();
  await page.getByTestId('CODE_INPUT').fill('135790');
  await page.getByText(settings.changePasswordSucceed).waitFor();

  // Opens the screen by its route instead of a button, so the PIN must protect the screen itself
  // and not just the way to it.
  await openRoute(page, 'ChangePassword');
  await pad.waitFor();
  assert.equal(await page.getByTestId('PASSWORD_INPUT').count(), 0);
  await pressKeys(page, '2468');
  await page.getByTestId('PASSWORD_INPUT').waitFor();

  await openRoute(page, 'PhoneVerification', { type: 'phone-change', phone: '+7 (911) 222-33-44' });
  await pad.waitFor();
  // Hiding the screen is not enough here: the request for the new phone number must not have been
  // sent behind the pad either.
  assert.deepEqual(await control('requests?path=/api/profile/phone/request'), []);
  await pressKeys(page, '2468');
  await page.getByTestId('PHONE_VERIFICATION').getByText('+7 (911) 222-33-44.').waitFor();

  await openRoute(page, 'ZeltoTelematicsCodeSetup', {
    type: 'bulk-mode',
    isAll: false,
    vinList: [],
    phone: '',
    language: 'EN',
  });
  await pad.waitFor();
  assert.equal(await page.getByTestId('ZELTO_CODE_SETUP').count(), 0);
});

journey('deleting the account requires the PIN', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { deleteAccount } = texts.profile;
  // The requests of the sign-out get a 401, because the account no longer exists.
  expectConsoleErrors(/status of 401/);
  await startAt(app, 'UserProfileEdit');
  await returnWhenLocked(page);
  await createPin(page);

  await page.getByRole('button', { name: deleteAccount.button }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: texts.common.alertOK }).click();
  await page.getByText(texts.lock.labels.owner).waitFor();
  await pressKeys(page, '1111');
  await closeDialog(app, texts.lock.errors.pin, texts.lock.buttons.repeat);
  // Neither the confirmed dialog nor the wrong PIN may have sent the deletion. Only the right PIN
  // below does, and the vanished refresh token then shows that the device is signed out too.
  assert.deepEqual(await control('requests?path=/api/profile/delete'), []);
  await pressKeys(page, '2468');
  await page.waitForFunction(() => !localStorage.getItem('profile:refresh_token'));
});

journey(
  'a push that is tapped during the sign-out opens no screen of the user who signs out',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    expectConsoleErrors(communityProfileOfGuest);
    await mockNotifications(page);
    await startAt(app, 'Settings');
    // The hanging response keeps the sign-out in progress, which leaves time for the push to
    // arrive and be tapped in the middle of it.
    await control('faults', { path: '*logout*', kind: 'hang' });
    await page.getByRole('button', { name: texts.profile.exit }).click();
    await page.getByTestId('LOGOUT').waitFor();
    await receivePush(page, 'Your points', { type: 'bonuses' });
    await tapPush(page);
    // Guests are asked to sign in.
    await untilAt(page, 'LoginByPhone');
  },
  { context: { permissions: ['notifications'] } },
);

journey('an interrupted sign-out is completed at the next start', async (app) => {
  const { page, texts, open, control, expectConsoleErrors } = app;
  expectConsoleErrors(communityProfileOfGuest, garageOfGuest, /status of 40[01].*\/(token|profile)\)/);
  // Reopens the app and expects the sign-out to appear, finish and leave nothing behind. The whole
  // storage is turned into one string, so the pattern also finds the names of keys, such as
  // `profile:refresh_token`.
  const restart = async () => {
    await open();
    await page.getByTestId('LOGOUT').waitFor();
    await page.getByTestId('LOGOUT').waitFor({ state: 'detached' });
    const stored = await page.evaluate(() => JSON.stringify({ ...localStorage }));
    assert.doesNotMatch(stored, /_token|pincodeAuth/);
  };
  await startAt(app, 'Settings');
  await control('faults', { path: '*logout*', kind: 'hang' });
  await page.getByRole('button', { name: texts.profile.exit }).click();
  await page.getByTestId('LOGOUT').waitFor();
  await restart();

  // The server rejects the session during the start-up, which waits for the hanging response.
  await control('tokens', { lifeSeconds: 60 });
  await signIn(app, { isUnlocked: true });
  await control('tokens', { revoke: true });
  // `times: 1` holds up only this start; the request of the later restart is answered normally.
  await control('faults', { path: '*/tech-works', kind: 'hang', times: 1 });
  await open();
  await page.waitForFunction(() => !localStorage.getItem('profile:refresh_token'));
  // The tokens are gone while the start-up cover is still there, so the restart below interrupts
  // the sign-out at this very point.
  await page.getByTestId('BOOTSTRAP_COVER').waitFor();
  await restart();
});

/**
 * Answers with HTML and a success status, so the status alone cannot tell the app that its server
 * was not reached.
 */
const respondWithWifiPage = ({ control }: Journey, path: string) =>
  control('faults', { path, status: 200, body: '<!doctype html><title>Hotel Wi-Fi</title>' });

journey('a Wi-Fi login page with status 200 is shown as a missing connection', async (app) => {
  const { page, texts, open, expectConsoleErrors } = app;
  expectConsoleErrors(communityProfileOfGuest);
  const { notConnection } = texts.connection;
  // Set before the app opens, so that its first requests already get the foreign page.
  await respondWithWifiPage(app, '/api/*');

  await open('arvel://auth/sign-up');
  const signUp = page.getByTestId('SIGN_UP');
  await signUp.getByTestId('USERNAME_INPUT').fill('new.owner');
  await signUp.getByTestId('PHONE_INPUT').fill('9112223344');
  await signUp.getByTestId('PASSWORD_INPUT').focus();
  // `nth` counts from zero, so this waits for a second message: one is not enough after both the
  // user name and the phone number were filled in. Moving the focus to the password leaves the
  // phone field.
  await signUp.getByText(notConnection).nth(1).waitFor();
  // No text of the foreign page may reach the user.
  assert.equal(await page.getByText('Hotel').count(), 0);

  await openRoute(page, 'RecoverAccess');
  const recovery = page.getByTestId('RECOVER_ACCESS');
  await recovery.getByTestId('PHONE_INPUT').fill('9112223344');
  await page.keyboard.press('Enter');
  await recovery.getByText(notConnection).waitFor();

  await openRoute(page, 'PhoneVerification', { type: 'recover-access', userId: '1', isRegistration: false });
  await page.getByTestId('PHONE_VERIFICATION').getByText(notConnection).waitFor();
});
