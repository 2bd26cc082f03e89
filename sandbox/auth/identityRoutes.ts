/*
 * Leads a client from a form to a session. A GET hands out a flow id, and the sign-in or sign-up
 * POST must present it, unexpired and of the same kind. Both password routes end in
 * respondToLogin, which either accepts the waiting OAuth request in the shared LoginRequests or
 * sends the client on to phone verification. Completing the verification opens a session too, as a
 * cookie.
 */
import type { FastifyInstance } from 'fastify';

import { normalizePhone } from './phone';
import { randomToken } from '../control/secrets';
import { refuse } from '../Refusal';
import type { Sandbox } from '../Sandbox';
import {
  checkFree,
  checkPassword,
  checkPhone,
  checkUsername,
  createUser,
  findByPhone,
  linkDealerClient,
} from './accounts';
import { refuseField } from './fieldErrors';
import type { LoginRequests } from './LoginRequests';
import { sendCode } from './sendCode';
import { expireSessionCookie, setSessionCookie } from './SessionStore';
import type { User } from '../data/users';
import { readJson } from '../http/body';

const FLOW_LIFE_MS = 60 * 60 * 1000;

/** Sign-in, sign-up, verification, recovery and logout: the routes that need no access token. */
export function addIdentityRoutes(
  app: FastifyInstance,
  sandbox: Sandbox,
  loginRequests: LoginRequests,
): void {
  // The kind stops an id issued for sign-in from being used to sign up.
  const nativeFlows = new Map<string, { kind: string; expiresAt: number }>();

  for (const kind of ['login', 'registration']) {
    app.get(`/self-service/${kind}/api`, (request) => {
      const id = randomToken(12);
      // One clock reading serves the stored and the reported expiry, so both agree exactly.
      const issuedAt = Date.now();
      nativeFlows.set(id, { kind, expiresAt: issuedAt + FLOW_LIFE_MS });
      return {
        id,
        type: 'api',
        state: 'choose_method',
        issued_at: new Date(issuedAt).toISOString(),
        expires_at: new Date(issuedAt + FLOW_LIFE_MS).toISOString(),
        request_url: `http://${request.host}${request.url}`,
        ui: { action: `http://${request.host}/self-service/${kind}?flow=${id}`, method: 'POST', nodes: [] },
      };
    });
  }

  function checkFlow(code: string, id: unknown, kind: string): void {
    const flow = nativeFlows.get(String(id));
    // A missing flow has no kind, so it is refused like an expired one. The check leaves the flow
    // in place, which allows another try after a wrong password.
    if (flow?.kind !== kind || flow.expiresAt < Date.now()) {
      refuse(410, code, 'The flow has expired. Please start again.');
    }
  }

  /** After a correct password: opens a session, or asks to verify the phone first. */
  function respondToLogin(user: User, body: Record<string, unknown>, host: string) {
    nativeFlows.delete(String(body.flowId));
    // The login challenge is not used up here. Once the phone is verified, the session cookie lets
    // a new authorize request pass without the form.
    if (!user.isPhoneVerified) return { userId: user.id, isRegistration: true };
    // accept throws for an unknown challenge, so checkLoginRequest must come first. Nothing is
    // awaited in between, so no other request can take the challenge.
    const verifier = loginRequests.accept(String(body.loginChallengeId), user.id);
    // The authorize route compares the session's user with the verifier's, so the client must send
    // this token when it opens the URL.
    return {
      sessionToken: sandbox.sessions.open(user.id).token,
      url: `http://${host}/oauth2/auth?login_verifier=${verifier}`,
    };
  }

  function checkLoginRequest(body: Record<string, unknown>): void {
    checkFlow('login_failed', body.flowId, 'login');
    // The two lifetimes differ: after 15 minutes the flow (one hour) is still good, but the
    // challenge (ten minutes) is not.
    if (!loginRequests.isOpen(body.loginChallengeId)) {
      refuse(400, 'login_challenge_acceptance_failed', 'The login request has expired. Please start again.');
    }
  }

  app.post('/api/login', async (request) => {
    const body = readJson(request);
    checkLoginRequest(body);
    const user = findByPhone(sandbox.world, normalizePhone(body.phone));
    // An unknown phone and a wrong password get the same answer, so the response does not tell
    // which it was.
    if (!user || user.password !== body.password) return refuseField('login_failed', 'password', 4000006);
    return respondToLogin(user, body, request.host);
  });

  app.post('/api/login/dealer', async (request) => {
    const body = readJson(request);
    checkLoginRequest(body);
    // The brand is part of the match: the same login and password under another brand find nobody.
    const client = sandbox.world.dealerClients.find(
      ({ login, password, brand }) =>
        login === body.username && password === body.password && brand === body.brand,
    );
    if (!client) return refuse(400, 'login_failed', 'Cannot login in VuvavUdurs');
    return respondToLogin(linkDealerClient(sandbox.world, client), body, request.host);
  });

  app.post('/api/signup', async (request) => {
    const body = readJson(request);
    const code = 'sign_up_failed';
    checkFlow(code, body.flowId, 'registration');
    const username = checkUsername(code, body.username);
    const phone = checkPhone(code, normalizePhone(body.phone));
    const password = checkPassword(code, body.password, username);
    checkFree(sandbox.world, { username, phone });
    // The flow is used up only after the checks have passed, so a rejected form can be corrected
    // and sent again.
    nativeFlows.delete(String(body.flowId));
    return { user: { id: createUser(sandbox.world, { username, phone, password }).id } };
  });

  app.get('/api/recover', (request) => {
    const { phone } = request.query as { phone?: string };
    const user = findByPhone(sandbox.world, normalizePhone(phone));
    return user
      ? { userId: user.id }
      : refuse(404, 'required_data_loading_failed', 'No user has this phone.');
  });

  app.post('/api/verify/request', async (request) => {
    const { userId } = readJson(request);
    const user = sandbox.world.users.find(({ id }) => id === userId);
    if (!user) return refuse(404, 'required_data_loading_failed', 'Unknown user.');
    return sendCode(sandbox, user, user.phone, false);
  });

  app.post('/api/verify/complete', async (request, reply) => {
    const { flowId, code, userId } = readJson(request);
    const user = sandbox.world.users.find(({ id }) => id === userId);
    // The user is looked up first, because complete uses up a correct code. A wrong code leaves
    // the flow open for another try. The last argument refuses codes that were sent for a change
    // of phone.
    if (!user || !sandbox.verifications.complete(flowId, code, userId, false)) {
      return refuseField('verification_failed', 'code', 4060006);
    }
    user.isPhoneVerified = true;
    setSessionCookie(request, reply, sandbox.sessions.open(user.id));
    return {};
  });

  app.get('/logout', (request, reply) => {
    // Closes the sessions in both the header and the cookie. OAuth tokens that were already issued
    // are not affected.
    sandbox.sessions.close(request);
    expireSessionCookie(request, reply);
    return {};
  });

  app.delete('/self-service/logout/api', async (request, reply) => {
    const { session_token: token } = readJson(request);
    // The token in the body is closed in addition to those the request carries in its headers.
    sandbox.sessions.close(request, String(token ?? ''));
    expireSessionCookie(request, reply);
    return reply.code(204).send();
  });
}
