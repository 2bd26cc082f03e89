/*
 * Plays the authorization server for the code flow with PKCE. The authorize route checks a request
 * and, if there is a session, redirects with a code; otherwise it opens a login request, and the
 * client comes back to the same route with a login verifier after signing in. The token route then
 * exchanges the code, or a refresh token, for new tokens. Codes wait in a map in memory, so a
 * restart drops them.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { createHash } from 'node:crypto';

import { randomToken } from '../control/secrets';
import { readForm } from '../http/body';
import { Refusal } from '../Refusal';
import type { Sandbox } from '../Sandbox';
import { AUDIENCE, CLIENT_ID, REDIRECT_PATH } from '../settings';
import type { AuthorizeRequest, LoginRequests } from './LoginRequests';

/**
 * With "offline_access" the token response also contains a refresh token.
 */
const SCOPES = new Set(['openid', 'offline_access']);
const CODE_LIFE_MS = 2 * 60 * 1000;
/** The host names of this machine for a browser, a phone on a USB cable and an emulator. */
const LOOPBACK_HOSTS = new Set(['localhost', '127.0.0.1', '10.0.2.2']);

/**
 * The token route compares the redirect URI and the challenge of the first request with the form,
 * so they are kept with the code.
 */
interface IssuedCode extends AuthorizeRequest {
  userId: string;
  expiresAt: number;
}

export function addOauthRoutes(app: FastifyInstance, sandbox: Sandbox, loginRequests: LoginRequests): void {
  const codes = new Map<string, IssuedCode>();

  /** The code is in the query, not in the fragment: browsers drop the fragment of a redirect. */
  function redirectWithCode(reply: FastifyReply, request: AuthorizeRequest, userId: string) {
    const code = randomToken();
    codes.set(code, { ...request, userId, expiresAt: Date.now() + CODE_LIFE_MS });
    return redirectBack(reply, request.redirectUri, { code, scope: request.scope, state: request.state });
  }

  app.get('/oauth2/auth', async (request, reply) => {
    const query = new URL(request.url, 'http://sandbox').searchParams;

    // Handled before the other checks, because this second visit needs only the verifier. The
    // remaining values come from the stored request, which passed those checks on the first visit.
    const verifier = query.get('login_verifier');
    if (verifier !== null) {
      // Taking the verifier removes it, even if the session check then fails.
      const accepted = loginRequests.takeAccepted(verifier);
      if (!accepted || sandbox.sessions.find(request)?.userId !== accepted.userId) {
        throw new Refusal(403, { error: 'access_denied', error_description: 'The login was not accepted.' });
      }
      return redirectWithCode(reply, accepted.request, accepted.userId);
    }

    // Must come before findProblem, whose errors are sent to this address by redirect.
    const redirectUri = checkClient(query, request);
    const state = query.get('state') ?? '';
    const problem = findProblem(query);
    if (problem) return redirectBack(reply, redirectUri, { ...problem, state });

    const authorize = {
      redirectUri,
      state,
      scope: query.get('scope') ?? '',
      codeChallenge: query.get('code_challenge') ?? '',
    };
    // A client with this header gets a login challenge even if it has a session.
    const session = request.headers['x-flow-type'] === 'api' ? null : sandbox.sessions.find(request);
    // A session token carries its own user id, so it can outlive the user, for example after a
    // reset. Such a client has to sign in again.
    if (session && sandbox.world.users.some(({ id }) => id === session.userId)) {
      return redirectWithCode(reply, authorize, session.userId);
    }
    return reply.redirect(`/login?login_challenge=${loginRequests.open(authorize)}`, 302);
  });

  app.get('/login', () => 'The app shows the sign-in form itself.');
  app.get(REDIRECT_PATH, () => 'The app reads the code from this address.');

  app.post('/oauth2/token', async (request, reply) => {
    const form = readForm(request);
    reply.header('cache-control', 'no-store');
    if (form.get('client_id') !== CLIENT_ID) refuseGrant(401, 'invalid_client');

    if (form.get('grant_type') === 'refresh_token') {
      // A successful refresh uses up the old token, so the client must keep the new one from the
      // response.
      return (
        (await sandbox.tokens.refresh(form.get('refresh_token') ?? '')) ?? refuseGrant(400, 'invalid_grant')
      );
    }
    if (form.get('grant_type') !== 'authorization_code') refuseGrant(400, 'unsupported_grant_type');

    const code = form.get('code') ?? '';
    const issued = codes.get(code);
    // Removed before the checks, so a failed exchange also uses up the code.
    codes.delete(code);
    const user = sandbox.world.users.find(({ id }) => id === issued?.userId);
    // The redirect URI must be the same string as in the authorize request, and the verifier must
    // hash to its challenge.
    if (
      !issued ||
      !user ||
      issued.expiresAt < Date.now() ||
      issued.redirectUri !== form.get('redirect_uri') ||
      issued.codeChallenge !== toChallenge(form.get('code_verifier') ?? '')
    ) {
      return refuseGrant(400, 'invalid_grant');
    }
    // No family id is passed, so the refresh tokens of this sign-in form a new family and are
    // revoked apart from others.
    return sandbox.tokens.issue(user, issued.scope);
  });
}

function toChallenge(verifier: string): string {
  // The 32 bytes of SHA-256 give 43 base64url characters without padding, the length that
  // findProblem demands of a challenge.
  return createHash('sha256').update(verifier).digest('base64url');
}

function refuseGrant(status: number, error: string): never {
  throw new Refusal(status, { error, error_description: 'The authorization server refused the request.' });
}

function redirectBack(reply: FastifyReply, redirectUri: string, values: Record<string, string>) {
  // URLSearchParams encodes the values: "openid offline_access" becomes "openid+offline_access".
  return reply.redirect(`${redirectUri}?${new URLSearchParams(values)}`, 302);
}

/** An unknown redirect URI gets no redirect at all, not even with an error. */
function checkClient(query: URLSearchParams, request: FastifyRequest): string {
  const redirectUri = query.get('redirect_uri') ?? '';
  const url = URL.canParse(redirectUri) ? new URL(redirectUri) : null;
  // The port comes from the connection itself, so the check follows the port on which the server
  // is reached. An extra query parameter makes the URI foreign.
  const isOwn =
    url?.protocol === 'http:' &&
    LOOPBACK_HOSTS.has(url.hostname) &&
    url.port === String(request.socket.localPort) &&
    url.pathname + url.search === REDIRECT_PATH;
  if (query.get('client_id') !== CLIENT_ID || !isOwn) {
    throw new Refusal(400, {
      error: 'invalid_client',
      error_description: `Expected client_id "${CLIENT_ID}" and this server's ${REDIRECT_PATH} as redirect_uri.`,
    });
  }
  // Returned as the client wrote it, because the token route compares the text and not the parsed
  // URL.
  return redirectUri;
}

function findProblem(query: URLSearchParams): { error: string; error_description: string } | null {
  // An empty or missing scope gives an empty list, which passes the scope check below.
  const scopes = (query.get('scope') ?? '').split(' ').filter(Boolean);
  const audience = query.get('audience');
  const checks: [isWrong: boolean, error: string, description: string][] = [
    [query.get('response_type') !== 'code', 'unsupported_response_type', 'Only "code" is supported.'],
    [!scopes.every((scope) => SCOPES.has(scope)), 'invalid_scope', 'Unknown scope.'],
    [(query.get('state') ?? '').length < 8, 'invalid_state', 'The state is missing or too short.'],
    [
      query.get('code_challenge_method') !== 'S256' || !/^[\w-]{43}$/.test(query.get('code_challenge') ?? ''),
      'invalid_request',
      'A PKCE challenge with method S256 is required.',
    ],
    [Boolean(audience) && audience !== AUDIENCE, 'invalid_request', 'Unknown audience.'],
  ];
  // The first failed row is reported, so the order of the rows decides which error a request with
  // several problems gets.
  const failed = checks.find(([isWrong]) => isWrong);
  return failed ? { error: failed[1], error_description: failed[2] } : null;
}
