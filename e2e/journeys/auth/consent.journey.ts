/*
 * Checks that required policies are accepted together and that a partial failure can be repeated
 * from the same screen. The journey prepares a user with two open policies, makes the request for
 * one of them fail once, presses the same button again, and finally asks the server what was
 * stored.
 */
import assert from 'node:assert/strict';

import { users } from '@sandbox/data/users';

import { whenNotBusy } from '../../support/buttons';
import { journey } from '../../support/journey';
import { signIn } from '../../support/signedIn';
import { pressBack, waitForTransient } from '../../support/transients';

journey('a user accepts all required policies together, after one request has failed', async (app) => {
  const { page, open, control, sandboxUrl, expectConsoleErrors } = app;
  // This user has not accepted the bonus rules. The request below also withdraws the privacy policy.
  const token = await signIn(app, { user: users[1], isUnlocked: true });
  const policies = `${sandboxUrl}/users/v1/data-policy`;
  const headers = { Authorization: `Bearer ${token}` };
  await fetch(`${policies}/policy-privacy`, { method: 'DELETE', headers });

  // Installed before the app opens, so that its timers run on the controlled clock from the start.
  await page.clock.install();
  await open();
  await page.getByRole('button', { name: 'Watch' }).click();
  const screen = page.getByTestId('POLICY_CONFIRMATION');
  await screen.waitFor();
  // Back must not dismiss this screen: the steps below go on using it without opening it again.
  await pressBack(page);

  const accept = screen.getByRole('button', { name: 'To accept' });
  await screen.getByRole('checkbox', { name: 'Privacy' }).click();
  assert.ok(await accept.isDisabled(), 'one policy is not ticked yet');
  await screen.getByRole('button', { name: 'Read the rules' }).last().click();
  await screen.getByText('Правила бонусной программы').waitFor();
  await screen.getByRole('checkbox', { name: 'Bonuses' }).click();

  expectConsoleErrors(/status of 500/);
  await control('faults', {
    path: '/users/v1/data-policy/policy-bonuses',
    method: 'POST',
    status: 500,
    times: 1,
  });
  // The wait wraps the click because the message is short-lived and could be gone before a later
  // check.
  await waitForTransient(page.getByText('Sorry, something went wrong'), { cause: () => accept.click() });
  await whenNotBusy(accept).click();
  await screen.waitFor({ state: 'detached' });

  // The closed screen alone does not prove the result, so the reading dates are fetched from the
  // server.
  const accepted = (await (await fetch(policies, { headers })).json()) as { dateReading: string | null }[];
  assert.ok(accepted.every(({ dateReading }) => dateReading));
});
