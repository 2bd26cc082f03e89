/*
 * Checks that signing out removes the credentials and the visible data of one user before another
 * signs in. The friend signs out from the policy screen while the server leaves the logout request
 * unanswered, then the owner signs in through the dealer form in the same browser. Storage is
 * checked between the two, and the profile tab at the end.
 */
import assert from 'node:assert/strict';

import { users } from '@sandbox/data/users';

import { journey } from '../../support/journey';
import { signIn } from '../../support/signedIn';
import { waitForTransient, pressBack } from '../../support/transients';

const [owner, friend] = users as [(typeof users)[0], (typeof users)[0]];

journey('a user who signs in after a sign-out finds no data of the previous user', async (app) => {
  const { page, open, control, sandboxUrl, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 401/);
  const previousToken = await signIn(app, { user: friend, isUnlocked: true });
  await page.clock.install();
  await open();
  // The screen with the policies that this user must accept has a sign-out button.
  await page.getByRole('button', { name: 'Watch' }).click();
  await page.getByTestId('POLICY_CONFIRMATION').waitFor();
  // With the logout request hanging, the app has to finish the sign-out without an answer from the
  // server.
  await control('faults', { path: '/logout', kind: 'hang' });
  const logout = page.getByTestId('LOGOUT');
  await waitForTransient(logout, {
    cause: () => page.getByRole('button', { name: 'Exit' }).click(),
    look: async () => {
      await pressBack(page);
      assert.ok(await logout.isVisible(), 'Back must not close the sign-out screen');
    },
  });
  await logout.waitFor({ state: 'detached' });
  // Removes the hanging fault before the next user signs in, so that it cannot affect the rest of
  // the journey.
  await fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });

  const stored = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  // Looks for the old token's value and also for any key or value containing `_token`, which would
  // catch a renewed token or a refresh token too.
  assert.ok(!stored.includes(previousToken) && !stored.includes('_token'), 'no credentials may be left');

  await page.getByTestId('TAB_PROFILE').click();
  await page.getByRole('button', { name: 'Log in with login and password' }).click();
  await page.getByTestId('LOGIN_INPUT').fill('owner-arvel');
  await page.getByTestId('PASSWORD_INPUT').fill('Dealer-2024');
  await page.keyboard.press('Enter');
  await page.getByText(`${owner.firstName}!\nCreate a PIN`).waitFor();
  // Eight digits in a row: the first four create the PIN and the last four repeat it.
  await page.keyboard.type('24682468');
  // Do not wait for the URL: a prompt for the new user covers the tab at once.
  const openTab = page.locator('[aria-pressed="true"]');
  await page.getByTestId('TAB_PROFILE').and(openTab).waitFor({ state: 'attached' });
  assert.equal(await page.getByText(friend.firstName).count(), 0);
});
