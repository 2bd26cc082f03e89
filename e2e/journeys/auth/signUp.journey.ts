/*
 * Follows a guest through sign-up, both with wrong input on the way and with a lost answer. The
 * first journey corrects a taken username and a wrong code, then goes on to the policies and
 * postpones the setup. The second loses the response to the sign-up and submits the same form
 * again. Both count on the form keeping its values after an error.
 */
import assert from 'node:assert/strict';

import { communityProfileOfGuest, journey } from '../../support/journey';
import { startAt } from '../../support/startAt';

journey('a guest signs up, confirms the phone number by a code, and accepts the policies', async (app) => {
  const { page, open, control, expectConsoleErrors } = app;
  // The first code is wrong.
  expectConsoleErrors(communityProfileOfGuest, /status of 400.*\/api\/verify\/complete/);
  await open('arvel://auth/sign-up');
  const form = page.getByTestId('SIGN_UP');
  const field = (name: string) => form.getByTestId(`${name}_INPUT`);

  // This name belongs to an existing user. Enter on this field alone triggers the check, before
  // the other fields are filled.
  await field('USERNAME').fill('gleb_y25');
  await field('USERNAME').press('Enter');
  await form.getByText('The username is already used').waitFor();
  await field('USERNAME').fill('new.owner');
  await field('PHONE').fill('9112223344');
  await field('PASSWORD').fill('Fresh-2026');
  await field('PASSWORD_AGAIN').fill('Fresh-2026');
  await field('PASSWORD_AGAIN').press('Enter');

  await page.getByText('Verification code was sent to +7 (911) 222-33-44.').waitFor();
  const { code } = await control<{ code: string }>('codes/last?phone=79112223344');
  // Raises the last digit by one and wraps at ten, so 1234 becomes 1235 and 1239 becomes 1230. The
  // result has the same length and always differs from the real code.
  const wrongCode = code.replace(/.$/, (digit) => String((Number(digit) + 1) % 10));
  await page.getByTestId('CODE_INPUT').fill(wrongCode);
  await page.getByText('The recovery code is invalid').waitFor();
  // Emptied first, so that the right code arrives as a fresh entry and not as an edit of the wrong
  // one.
  await page.getByTestId('CODE_INPUT').fill('');
  await page.getByTestId('CODE_INPUT').fill(code);

  await page.getByText('You have successfully registered!').waitFor();
  await page.getByRole('button', { name: 'Watch' }).click();
  const policies = page.getByTestId('POLICY_CONFIRMATION');
  await policies.getByRole('checkbox').first().waitFor();
  for (const policy of await policies.getByRole('checkbox').all()) await policy.click();
  await policies.getByRole('button', { name: 'To accept' }).click();
  await page.getByRole('button', { name: 'Later' }).click();
  await page.getByText('Create a PIN').waitFor();

  // Neither the wrong code nor the second entry may have caused another code to be sent.
  const sent = await control<unknown[]>('requests?path=/api/verify/request');
  assert.equal(sent.length, 1, 'only one code must be requested');
});

journey(
  'a user whose sign-up got no response learns at the next try that the account exists',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    expectConsoleErrors(communityProfileOfGuest, /\/api\/signup/);
    await startAt(app, 'SignUp', undefined, { user: 'guest' });
    const form = page.getByTestId('SIGN_UP');
    const values = { USERNAME: 'new.owner', PHONE: '9112223344', PASSWORD: 'Fresh-2026' };
    for (const [name, text] of Object.entries(values)) await form.getByTestId(`${name}_INPUT`).fill(text);
    const passwordAgain = form.getByTestId('PASSWORD_AGAIN_INPUT');
    await passwordAgain.fill(values.PASSWORD);

    // The server handles the request but its answer is lost, so the account is created while the
    // app sees a connection error.
    await control('faults', { path: '/api/signup', kind: 'drop-response', times: 1 });
    await passwordAgain.press('Enter');
    await form.getByText(texts.connection.notConnection).waitFor();
    // The same values are sent again. The username is now taken by the user's own first attempt,
    // so the form has to say so instead of repeating the connection error.
    await passwordAgain.press('Enter');
    await form.getByText(texts.auth.errors.byLabel.usernameNotAvailable).waitFor();
  },
);
