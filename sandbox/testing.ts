import { createHash } from 'node:crypto';

import type { User } from './data/users';
import type { RunningSandbox } from './server';
import { CLIENT_ID } from './settings';

/** The first start in a process loads all operation tables, which is slow on a busy machine. */
export const START_TIMEOUT_MS = 60_000;

/** A PKCE verifier needs at least 43 characters. */
export const VERIFIER = 'verifier-'.repeat(6);

/** Signs in with plain requests, in the same order as the app. */
export class TestClient {
  cookie = '';

  constructor(
    readonly url: string,
    private redirectUri: string,
  ) {}

  async call(method: string, path: string, body?: unknown, headers: Record<string, string> = {}) {
    const response = await fetch(path.startsWith('http') ? path : this.url + path, {
      method,
      headers: {
        ...(body === undefined ? {} : { 'content-type': 'application/json' }),
        ...(this.cookie ? { cookie: this.cookie } : {}),
        ...headers,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const setCookie = response.headers.get('set-cookie');
    if (setCookie) this.cookie = setCookie.includes('Max-Age=0') ? '' : (setCookie.split(';')[0] ?? '');
    const text = await response.text();
    return {
      status: response.status,
      query: new URL(response.url).searchParams,
      // `any`, because each test checks a different response.
      // eslint-disable-next-line @typescript-eslint/no-explicit-any
      body: (/json/.test(response.headers.get('content-type') ?? '') ? JSON.parse(text) : text) as any,
    };
  }

  authorize(headers: Record<string, string> = {}, changes: Record<string, string> = {}) {
    const query = new URLSearchParams({
      response_type: 'code',
      response_mode: 'fragment',
      code_challenge_method: 'S256',
      code_challenge: createHash('sha256').update(VERIFIER).digest('base64url'),
      state: 'some-long-state',
      scope: 'offline_access openid',
      redirect_uri: this.redirectUri,
      client_id: CLIENT_ID ?? '',
      ...changes,
    });
    return this.call('GET', `/oauth2/auth?${query}`, undefined, headers);
  }

  /** Sends a password sign-in. `path` and `credentials` select a phone or a dealer account. */
  async logIn(credentials: object, path = '/api/login') {
    const { query } = await this.authorize({ 'x-flow-type': 'api' });
    const flow = await this.call('GET', '/self-service/login/api?refresh=true&aal=aal1');
    return this.call('POST', path, {
      loginChallengeId: query.get('login_challenge'),
      flowId: flow.body.id,
      ...credentials,
    });
  }

  /** Returns the authorization code after a password sign-in. */
  async getCode(credentials: object): Promise<string> {
    const { body } = await this.logIn(credentials);
    const { query } = await this.call('GET', body.url, undefined, { xSessionToken: body.sessionToken });
    return query.get('code') ?? '';
  }

  async exchange(values: Record<string, string>) {
    const form = new URLSearchParams({
      grant_type: 'authorization_code',
      client_id: CLIENT_ID ?? '',
      redirect_uri: this.redirectUri,
      ...values,
    });
    const response = await fetch(`${this.url}/oauth2/token`, { method: 'POST', body: form });
    return { status: response.status, body: await response.json() };
  }

  refresh(refreshToken: string) {
    return this.exchange({ grant_type: 'refresh_token', refresh_token: refreshToken });
  }

  async signIn(
    credentials: object,
  ): Promise<{ access_token: string; refresh_token: string; expires_in: number }> {
    const { body } = await this.exchange({ code: await this.getCode(credentials), code_verifier: VERIFIER });
    return body;
  }
}

export const createClient = ({ url, settings }: RunningSandbox) =>
  new TestClient(url, settings.REACT_AUTH_REDIRECT_URL!);

/** Returns the `Authorization` header of the user. */
export async function signInAs(sandbox: RunningSandbox, { phone, password }: User) {
  const { access_token: token } = await createClient(sandbox).signIn({ phone, password });
  return { authorization: `Bearer ${token}` };
}
