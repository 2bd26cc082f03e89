import assert from 'node:assert/strict';

import { users } from '@sandbox/data/users';

import { untilConnected } from '../../support/gateway';
import { journey } from '../../support/journey';
import { signIn } from '../../support/signedIn';

const [owner] = users as [(typeof users)[0]];

const HOUR = 3_600_000;

journey(
  'a session outlives its token, a lost connection and a broken server, and no report tells it',
  async (app) => {
    const { page, open, control, expectConsoleErrors } = app;
    expectConsoleErrors(
      /ERR_INTERNET_DISCONNECTED/,
      /status of 400.*socket\.io/,
      /status of 503.*\/oauth2\/token/,
    );
    const readToken = () =>
      page.evaluate(() => String(JSON.parse(localStorage.getItem('profile:access_token') ?? '""')));

    await page.clock.install();
    const firstToken = await signIn(app, { isUnlocked: true });
    await open();
    await untilConnected(app);
    await page.context().setOffline(true);
    await control('gateway/drop', {});
    // The token lives for an hour.
    await page.clock.setSystemTime(Date.now() + 2 * HOUR);
    await control('faults', { path: '/oauth2/token', status: 503, times: 1 });
    await page.context().setOffline(false);
    await untilConnected(app);

    const token = await readToken();
    assert.ok(token && token !== firstToken, 'the token must have been renewed');
    const renewals = await control<{ status: number }[]>('requests?path=/oauth2/token');
    assert.deepEqual(renewals.map(({ status }) => status).slice(-2), [503, 200]);
    const reports = JSON.stringify(await control('reports'));
    for (const secret of [firstToken, token, owner.password]) assert.ok(!reports.includes(secret));
  },
);
