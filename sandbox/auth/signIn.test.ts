/** @jest-environment node */
import { decodeJwt } from 'jose';

import { users } from '../data/users';
import { startSandbox, type RunningSandbox } from '../server';
import { createClient, START_TIMEOUT_MS, type TestClient, VERIFIER } from '../testing';

/**
 * The phone is in the format of responses, because a test below compares it directly with the
 * claim in the token.
 */
const owner = { phone: '+7 (900) 000-00-01', password: users[0]!.password };

/**
 * Not constant: the restart test puts a second server here, and `afterAll` must close whichever
 * one is current.
 */
let sandbox: RunningSandbox;
let client: TestClient;

beforeAll(async () => {
  // Port 0 lets the operating system pick a free port, so parallel runs do not collide.
  sandbox = await startSandbox({ port: 0, quiet: true });
}, START_TIMEOUT_MS);
afterAll(() => sandbox.close());
// The reset undoes what earlier tests changed, such as the owner's phone or a sign-up, so the
// tests do not depend on their order.
beforeEach(async () => {
  client = createClient(sandbox);
  await client.call('POST', '/sandbox/reset');
});

const bearer = (token: string) => ({ authorization: `Bearer ${token}` });
/**
 * Reads the code through a control route, in place of the SMS. It returns the latest code, so call
 * it after the request that sends one.
 */
const lastCode = async () => (await client.call('GET', '/sandbox/codes/last')).body.code as string;

describe('password sign-in', () => {
  it('returns a token with the claims of the user and of the linked dealer client', async () => {
    const tokens = await client.signIn(owner);

    const claims = decodeJwt<{ ext: Record<string, string> }>(tokens.access_token);
    expect(claims.sub).toBe(users[0]!.id);
    // `exp` is in seconds and `Date.now()` in milliseconds, hence the factor.
    expect(claims.exp! * 1000).toBeGreaterThan(Date.now());
    expect(claims.ext).toMatchObject({ phone: owner.phone, username: 'vera.roads', first_name: 'Вера' });
    // The `ls` claim is itself a JWT inside the access token, so it is decoded a second time.
    expect(decodeJwt(claims.ext.ls!)).toMatchObject({ CarTypeId: '301' });
    // `decodeJwt` does not verify signatures. Only this request shows that the server accepts the
    // token.
    expect((await client.call('GET', '/api/profile', undefined, bearer(tokens.access_token))).status).toBe(
      200,
    );
  });

  it('rejects wrong credentials with the error body that the sign-in screens read', async () => {
    const wrong = await client.logIn({ ...owner, password: 'Wrong-1234' });
    expect(wrong.status).toBe(400);
    expect(wrong.body).toMatchObject({
      code: 'login_failed',
      error: { flowErrors: { password: [{ id: 4000006 }] } },
    });

    const dealer = await client.logIn({ username: 'x', password: 'y', brand: 'arvel' }, '/api/login/dealer');
    // `toEqual` also proves that this body has no `error` field, unlike the one above.
    expect(dealer.body).toEqual({ code: 'login_failed', message: 'Cannot login in VuvavUdurs' });
  });

  it('ends with the native logout', async () => {
    const { body } = await client.logIn(owner);
    const logout = { session_token: body.sessionToken };
    expect((await client.call('DELETE', '/self-service/logout/api', logout)).status).toBe(204);
    // The same URL and session token as before the logout, so the 403 comes from the ended
    // session.
    const response = await client.call('GET', body.url, undefined, { xSessionToken: body.sessionToken });
    expect(response.status).toBe(403);
  });

  it('returns no code to the session of another user', async () => {
    const { body } = await client.logIn(owner);
    // The stranger's session is valid in itself. What must fail is using it with a URL that was
    // issued for the owner's login.
    const stranger = await client.logIn({ phone: users[1]!.phone, password: users[1]!.password });
    const response = await client.call('GET', body.url, undefined, {
      xSessionToken: stranger.body.sessionToken,
    });
    expect(response.status).toBe(403);
  });
});

describe('authorization server', () => {
  it.each([
    ['an unknown client', { client_id: 'somebody' }],
    ['an unknown redirect URI', { redirect_uri: 'https://elsewhere.example/auth/callback' }],
  ])('never redirects for %s', async (_, changes) => {
    // With an unknown client or redirect URI there is no address to which an error could be sent,
    // so the answer is a plain 400.
    expect((await client.authorize({}, changes)).status).toBe(400);
  });

  it('requires a PKCE challenge with S256', async () => {
    const { query } = await client.authorize({}, { code_challenge_method: 'plain' });
    // Here the client and the redirect URI are valid, so the error arrives in the redirect query
    // instead.
    expect(query.get('error')).toBe('invalid_request');
    expect(query.get('code')).toBeNull();
  });

  it('accepts a code once, and only with its verifier', async () => {
    // The verifier differs only in letter case, which is enough to change its S256 hash.
    const stolen = await client.exchange({
      code: await client.getCode(owner),
      code_verifier: VERIFIER.toUpperCase(),
    });
    expect(stolen).toMatchObject({ status: 400, body: { error: 'invalid_grant' } });

    // A fresh code, so that this half does not depend on whether the failed exchange used up the
    // first one.
    const code = await client.getCode(owner);
    expect((await client.exchange({ code, code_verifier: VERIFIER })).status).toBe(200);
    expect((await client.exchange({ code, code_verifier: VERIFIER })).body.error).toBe('invalid_grant');
  });

  it('rotates refresh tokens, and revokes all of a sign-in when one is reused', async () => {
    const first = await client.signIn(owner);
    const second = await client.refresh(first.refresh_token);
    expect(second.status).toBe(200);
    expect(second.body.refresh_token).not.toBe(first.refresh_token);

    // The order matters: the second token is still unused and would work, but replaying the first
    // one revokes it too. The next line checks exactly that.
    expect((await client.refresh(first.refresh_token)).body.error).toBe('invalid_grant');
    expect((await client.refresh(second.body.refresh_token)).body.error).toBe('invalid_grant');
    expect((await client.refresh('unknown')).body.error).toBe('invalid_grant');
  });

  it('rejects expired access tokens, also those expired by a control request', async () => {
    const isAccepted = async (token: string) =>
      (await client.call('GET', '/api/profile', undefined, bearer(token))).status === 200;

    // Set before the sign-in, because the token gets its lifetime when it is issued.
    await client.call('POST', '/sandbox/tokens', { lifeSeconds: 1 });
    const short = await client.signIn(owner);
    expect(short.expires_in).toBe(1);
    // 100 ms longer than the token's life of one second.
    await new Promise((resolve) => setTimeout(resolve, 1100));
    expect(await isAccepted(short.access_token)).toBe(false);

    // Ten minutes rule out natural expiry, so the rejection at the end can only come from the
    // `expire` request.
    await client.call('POST', '/sandbox/tokens', { lifeSeconds: 600 });
    const long = await client.signIn(owner);
    expect(await isAccepted(long.access_token)).toBe(true);
    await client.call('POST', '/sandbox/tokens', { expire: true });
    expect(await isAccepted(long.access_token)).toBe(false);
  });
});

describe('sign-in by code', () => {
  it('signs a new user up and issues codes for the session cookie until the logout', async () => {
    const flow = await client.call('GET', '/self-service/registration/api');
    const newcomer = { username: 'new.driver', phone: '+7 (900) 000-00-77', password: 'Fresh-2026' };
    const signUp = await client.call('POST', '/api/signup', { flowId: flow.body.id, ...newcomer });
    const userId = signUp.body.user.id;
    // The password is right, yet there is no session token: a new user must verify the phone
    // first.
    expect((await client.logIn(newcomer)).body).toEqual({ userId, isRegistration: true });

    const verification = await client.call('POST', '/api/verify/request', { userId });
    const { flowId } = verification.body;
    // Sent at once, so it meets the pause in `sendCode`, and `error` carries the 60 that remain.
    const tooEarly = await client.call('POST', '/api/verify/request', { userId });
    expect(tooEarly.body).toMatchObject({ code: 'too_many_requests', error: 60 });

    const code = await lastCode();
    // Ensures a mismatch even if the real code happens to be "000000".
    const wrongCode = code === '000000' ? '111111' : '000000';
    const wrong = await client.call('POST', '/api/verify/complete', { flowId, userId, code: wrongCode });
    expect(wrong.body.error.flowErrors.code[0].id).toBe(4060006);
    // A failed attempt must not create a session. The same flow still accepts the right code
    // afterwards.
    expect((await client.authorize()).query.get('code')).toBeNull();

    expect((await client.call('POST', '/api/verify/complete', { flowId, userId, code })).status).toBe(200);
    // No session token is passed: the cookie that the client kept from the verification identifies
    // the user.
    const granted = await client.authorize();
    expect(granted.query.get('state')).toBe('some-long-state');
    const tokens = await client.exchange({ code: granted.query.get('code')!, code_verifier: VERIFIER });
    expect(decodeJwt(tokens.body.access_token).sub).toBe(userId);

    // Kept because the logout empties the client's cookie. Replaying the old value shows that the
    // session ended on the server too, not just in the client.
    const session = client.cookie;
    await client.call('GET', '/logout');
    expect(client.cookie).toBe('');
    expect((await client.authorize({ cookie: session })).query.get('code')).toBeNull();
  });

  it('verifies the phone at the first sign-in with a dealer account', async () => {
    const account = { username: 'dealer-tavrin', password: 'Dealer-2024', brand: 'tavrin' };
    const { body } = await client.logIn(account, '/api/login/dealer');
    // Correct dealer credentials alone give no session yet, just as for a newly registered user.
    expect(body).toEqual({ userId: expect.any(String), isRegistration: true });
  });

  it('changes the phone of the account after its code was entered', async () => {
    const { access_token: token } = await client.signIn(owner);
    const phone = '+7 (900) 000-00-88';
    const request = await client.call('POST', '/api/profile/phone/request', { phone }, bearer(token));
    // `lastCode` runs after the request above has finished, so it returns the code for the new
    // number.
    const change = { flowId: request.body.flowId, code: await lastCode() };
    const response = await client.call('PATCH', '/api/profile/phone/complete', change, bearer(token));
    expect(response.body).toEqual({ newPhone: phone });
    // Signing in with the new number and the old password proves that the account itself was
    // changed, not only the response.
    expect((await client.logIn({ ...owner, phone })).body.sessionToken).toEqual(expect.any(String));
  });
});

it('keeps everybody signed in when the sandbox restarts', async () => {
  const tokens = await client.signIn(owner);
  // A second login, because the test needs a session token as well as the OAuth tokens: both kinds
  // must survive the restart.
  const { body } = await client.logIn(owner);
  await sandbox.close();
  sandbox = await startSandbox({ port: 0, quiet: true });

  // The new server may listen on another port, so the old client cannot be reused.
  const later = createClient(sandbox);
  const profile = await later.call('GET', '/api/profile', undefined, bearer(tokens.access_token));
  expect(profile.body.username).toBe('vera.roads');
  expect((await later.refresh(tokens.refresh_token)).status).toBe(200);
  const granted = await later.authorize({ xSessionToken: body.sessionToken });
  expect(granted.query.get('code')).toEqual(expect.any(String));
});
