import assert from 'node:assert/strict';

import { users } from '@sandbox/data/users';

import { whenFree } from '../../support/buttons';
import { journey } from '../../support/journey';
import { signIn } from '../../support/signedIn';
import { waitForTransient, pressBack } from '../../support/transients';

journey('required policies are accepted all together, although one save fails at first', async (app) => {
  const { page, open, control, sandboxUrl, expectConsoleErrors } = app;
  // The bonus rules are new to this user, and the privacy policy is made so.
  const token = await signIn(app, { user: users[1], isUnlocked: true });
  const policies = `${sandboxUrl}/users/v1/data-policy`;
  const headers = { Authorization: `Bearer ${token}` };
  await fetch(`${policies}/policy-privacy`, { method: 'DELETE', headers });

  await page.clock.install();
  await open();
  await page.getByRole('button', { name: 'Watch' }).click();
  const screen = page.getByTestId('POLICY_CONFIRMATION');
  await screen.waitFor();
  await pressBack(page);

  const accept = screen.getByRole('button', { name: 'To accept' });
  await screen.getByRole('checkbox', { name: 'Privacy' }).click();
  assert.ok(await accept.isDisabled(), 'one policy is still to be ticked');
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
  await waitForTransient(page.getByText('Sorry, something went wrong'), { cause: () => accept.click() });
  await whenFree(accept).click();
  await screen.waitFor({ state: 'detached' });

  const answer = (await (await fetch(policies, { headers })).json()) as { dateReading: string | null }[];
  assert.ok(answer.every(({ dateReading }) => dateReading));
});
