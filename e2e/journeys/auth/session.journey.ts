/*
 * Tests how a signed-in session gets through a token renewal that fails for a while. The first
 * journey lets the token expire offline and answers the first renewals with 503, then looks for
 * secrets in the reports. The second starts with an expired token and keeps the renewal failing
 * until the app shows that it has no connection. Both use the request log of the sandbox to see
 * what was sent.
 */
import assert from 'node:assert/strict';

import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { users } from '@sandbox/data/users';

import { untilConnected } from '../../support/gateway';
import { journey } from '../../support/journey';
import { mockNotifications } from '../../support/pushes';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { signIn } from '../../support/signedIn';
import { openRoute, prepareStart, start } from '../../support/startAt';

const [owner] = users as [(typeof users)[0]];

const HOUR = 3_600_000;

journey(
  'a session survives an expired token, a lost connection and a 503, and no report contains its token',
  async (app) => {
    const { page, open, control, expectConsoleErrors } = app;
    expectConsoleErrors(
      /ERR_INTERNET_DISCONNECTED/,
      /status of 400.*socket\.io/,
      /status of 503.*\/oauth2\/token/,
    );
    // The stored value is JSON, so it is parsed to get the bare token that can be compared with
    // the one from the sign-in.
    const readToken = () =>
      page.evaluate(() => String(JSON.parse(localStorage.getItem('profile:access_token') ?? '""')));

    await page.clock.install();
    const firstToken = await signIn(app, { isUnlocked: true });
    await open();
    await untilConnected(app);
    await page.context().setOffline(true);
    await control('gateway/drop', {});
    // The token is valid for an hour.
    await page.clock.setSystemTime(Date.now() + 2 * HOUR);
    // The fault is set before the connection returns, so the renewal attempts meet it from the
    // first one on.
    await control('faults', { path: '/oauth2/token', status: 503, times: 5 });
    await page.context().setOffline(false);
    await untilConnected(app);

    const token = await readToken();
    assert.ok(token && token !== firstToken, 'the token must have been renewed');
    const renewals = await control<{ status: number }[]>('requests?path=/oauth2/token');
    // Looking at the last two entries leaves open how many attempts failed before. It requires
    // that the log ends with a failure followed directly by a success.
    assert.deepEqual(renewals.map(({ status }) => status).slice(-2), [503, 200]);
    const reports = JSON.stringify(await control('reports'));
    for (const secret of [firstToken, token, owner.password]) assert.ok(!reports.includes(secret));
  },
);

journey(
  'no request of a signed-in user is sent without a token, and all continue when the renewal works again',
  async (app) => {
    const { page, texts, control, sandboxUrl, expectConsoleErrors } = app;
    expectConsoleErrors(/status of 503.*\/oauth2\/token/);
    const listTokens = async (path: string) => {
      const requests = await control<{ bearer: string | null }[]>(`requests?path=${path}`);
      return requests.map(({ bearer }) => bearer);
    };

    await mockNotifications(page);
    await control('cart', { counts: { 1001: 2 } });
    // An expiry of 1 lies far in the past, so the app must renew the token before it can send
    // signed requests.
    await prepareStart(app, { store: { [`general:${GeneralStorageKeysEnum.ACCESS_TOKEN_EXPIRE}`]: 1 } });
    // Without `times`, this fault stays until the DELETE below removes it.
    await control('faults', { path: '/oauth2/token', status: 503 });
    await start(app, {});
    await openRoute(page, 'ShopCart');
    await page.getByText(texts.connection.notConnection).waitFor();

    await fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
    await page.getByTestId('CART_ITEM_1001').waitFor();
    const registration = '/notifications/v1/push-notifications/add-token';
    // The registration runs in the background and may come later than the cart, so its count is
    // polled. Exactly one entry also rules out an earlier attempt without a token.
    await retryUntilPasses(async () => assert.equal((await listTokens(registration)).length, 1));
    const tokens = await Promise.all([registration, '/shop/v1/cart'].map(listTokens));
    // A request that went out unsigned is listed with a null bearer, which fails this check.
    assert.ok(tokens.flat().every(Boolean), 'a request was sent without a token');
  },
  { context: { permissions: ['notifications'] } },
);
