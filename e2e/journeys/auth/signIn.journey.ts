/*
 * Covers the ways into an account: phone and password, a dealer login, and a recovery code with or
 * without a new password. Most journeys first provoke a failure and then repeat the step on the
 * same screen, so they also show that the entered data and the buttons stay usable. A successful
 * sign-in is recognised by the request to create a PIN. The last journey holds the login request
 * open to test double taps and cancelling.
 */
import assert from 'node:assert/strict';
import type { Page, Request } from 'playwright-core';

import { users } from '@sandbox/data/users';

import { whenNotBusy } from '../../support/buttons';
import { communityProfileOfGuest, journey } from '../../support/journey';
import { createPin } from '../../support/lock';
import { openRoute, startAt, untilAt } from '../../support/startAt';
import { pressBack } from '../../support/transients';

const [owner] = users as [(typeof users)[0]];

/**
 * The search is limited to one screen because input names repeat: PASSWORD exists on the phone
 * login, the dealer login and the password change.
 */
const getField = (page: Page, screen: string, name: string) =>
  page.getByTestId(screen).getByTestId(`${name}_INPUT`);

journey(
  'a user signs in by phone from a linked screen, after a wrong password and a lost connection',
  async (app) => {
    const { page, open, expectConsoleErrors } = app;
    expectConsoleErrors(communityProfileOfGuest, /status of 400.*\/api\/login/, /ERR_INTERNET_DISCONNECTED/);
    await open('arvel://documents');
    await page.getByTestId('SIGN_IN_OFFER').getByRole('button', { name: 'Login' }).click();
    await getField(page, 'LOGIN_BY_PHONE', 'PHONE').fill(owner.phone);
    await page.keyboard.press('Enter');
    // This types into whatever has the focus, so Enter in the phone field must have moved it to
    // the password.
    await page.keyboard.type('Wrong-2024');
    await page.keyboard.press('Enter');
    await page.getByText('The provided credentials are invalid').waitFor();

    await getField(page, 'LOGIN_BY_PHONE', 'PASSWORD').fill(owner.password);
    await page.context().setOffline(true);
    // A locator is looked up anew at each use, so this one serves both the offline attempt and the
    // repeated one.
    const signIn = whenNotBusy(page.getByRole('button', { name: 'Sign in', exact: true }));
    await signIn.click();
    await page.getByTestId('LOGIN_BY_PHONE').getByText('No internet connection').waitFor();

    await page.context().setOffline(false);
    await signIn.click();
    await page.getByText(`${owner.firstName}!\nCreate a PIN`).waitFor();
    await createPin(page);
    // The document from the link opened at the beginning appears, so the target has survived the
    // sign-in and the PIN.
    await page.getByText('Свидетельство X12').waitFor();
  },
);

journey('a user signs in with a dealer account after choosing the right brand', async (app) => {
  const { page, open, expectConsoleErrors } = app;
  expectConsoleErrors(communityProfileOfGuest, /status of 400.*\/api\/login\/dealer/);
  await open('arvel://auth/login-by-dealer');
  await getField(page, 'LOGIN_BY_DEALER', 'LOGIN').fill('owner-lunaro');
  await getField(page, 'LOGIN_BY_DEALER', 'PASSWORD').fill('Dealer-2024');
  const signIn = whenNotBusy(page.getByRole('button', { name: 'Sign in', exact: true }));
  await signIn.click();
  await page.getByText('The dealer authentication is failed').waitFor();

  // Login and password stay as they were. The brand is the one thing that changes between the
  // refused attempt and the accepted one.
  await page.getByRole('button', { name: 'LUNARO' }).click();
  await signIn.click();
  await page.getByText(`${owner.firstName}!\nCreate a PIN`).waitFor();
});

journey(
  'a user who forgot the password sets a new one with a code, also after a failed sign-in',
  async (app) => {
    const { page, open, control, expectConsoleErrors } = app;
    expectConsoleErrors(communityProfileOfGuest, /status of 503.*\/oauth2\/auth/);
    await open('arvel://auth/login-by-phone');
    await page.getByRole('link', { name: 'Restore access' }).press('Enter');
    await getField(page, 'RECOVER_ACCESS', 'PHONE').fill(owner.phone);
    await page.keyboard.press('Enter');
    await page.getByText('Verification code was sent to').waitFor();
    const { code } = await control<{ code: string }>(`codes/last?phone=${owner.phone}`);
    const message = 'The sign-in service is down';
    // The fault hits the sign-in that follows the code and not the check of the code itself, so
    // the same code is used again below.
    await control('faults', { path: '/oauth2/auth', status: 503, times: 1, body: { message } });
    await page.getByTestId('CODE_INPUT').fill(code);
    await page.getByText(message).waitFor();
    // Filling in the same code again would not change the value, so the field is emptied first to
    // make the next fill count as new input.
    await page.getByTestId('CODE_INPUT').fill('');
    await page.getByTestId('CODE_INPUT').fill(code);

    await getField(page, 'CHANGE_PASSWORD', 'PASSWORD').fill('Garage-2026');
    await getField(page, 'CHANGE_PASSWORD', 'PASSWORD_AGAIN').fill('Garage-2026');
    await page.getByRole('button', { name: 'Apply' }).click();
    await page.getByText('Create a PIN').waitFor();
  },
);

journey('a recovery code works after a restart, and signs in without a new password', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(communityProfileOfGuest);
  const code = page.getByTestId('CODE_INPUT');
  // Opens the app by its link each time, so the second call starts it afresh while a code has
  // already been requested.
  const requestCode = async () => {
    await app.open('arvel://auth/recover-access');
    await getField(page, 'RECOVER_ACCESS', 'PHONE').fill(owner.phone);
    await page.keyboard.press('Enter');
    await code.waitFor();
  };
  await requestCode();
  await page.getByText(texts.auth.recoverAccess.codeSentTo).waitFor();
  await requestCode();
  // The code is read after the second call, so it is the latest one whether or not that call sent
  // a new code.
  await code.fill((await control<{ code: string }>(`codes/last?phone=${owner.phone}`)).code);

  const close = page.getByTestId('CHANGE_PASSWORD').getByRole('button', { name: texts.common.close });
  await close.click({ trial: true });
  // Back must not close the password screen: its close button is still needed two steps later.
  await pressBack(page);
  // Not awaited yet, because the link can reach the garage only after the screen is closed and the
  // PIN is created.
  const link = openRoute(page, 'Garage');
  await close.click();
  await createPin(page);
  await link;
  await untilAt(page, 'Garage');
  await page.getByTestId('RECOVER_ACCESS').waitFor({ state: 'detached' });
});

journey('two quick taps on "Sign in" send one request, and Back cancels it', async (app) => {
  const { page, texts, control } = app;
  // One predicate serves the log, the wait for the request and the wait for its failure, so all
  // three mean the same request.
  const isLogin = (request: Request) => request.method() === 'POST' && request.url().endsWith('/api/login');
  const logins: Request[] = [];
  page.on('request', (request) => void (isLogin(request) && logins.push(request)));
  await startAt(app, 'LoginByPhone', undefined, { user: 'guest' });
  // The request is left unanswered, which keeps it open long enough for Back to cancel it.
  await control('faults', { path: '/api/login', kind: 'hang' });
  await getField(page, 'LOGIN_BY_PHONE', 'PHONE').fill(owner.phone);
  await getField(page, 'LOGIN_BY_PHONE', 'PASSWORD').fill(owner.password);

  const signIn = whenNotBusy(page.getByRole('button', { name: texts.auth.login.login, exact: true }));
  await signIn.click({ trial: true });
  // The wait and the clicks start together, since a request sent before the wait began would be
  // missed.
  await Promise.all([
    page.waitForRequest(isLogin),
    signIn.evaluate((button: HTMLElement) => [1, 2].forEach(() => button.click())),
  ]);
  // The browser reports a cancelled request as failed, so this event shows that Back ended the
  // request and did not just leave the screen.
  await Promise.all([page.waitForEvent('requestfailed', isLogin), pressBack(page)]);
  assert.equal(logins.length, 1);
});
