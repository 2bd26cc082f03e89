/*
 * Registers the routes through which signed-in users read, change, link and delete their account,
 * and look up others. Most handlers first resolve the user, then validate the input, and last
 * write straight into the objects of `sandbox.world`, so a refused request changes no account and
 * no separate save step exists. A phone change spans two requests, joined by the flow that
 * `sendCode` starts and `verifications.complete` ends.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import {
  checkFree,
  checkPassword,
  checkPhone,
  checkUsername,
  findByPhone,
  findByUsername,
  toIdentityUser,
} from './accounts';
import { refuseField } from './fieldErrors';
import { formatPhone, normalizePhone } from './phone';
import { sendCode } from './sendCode';
import { isBrandWord } from '../data/brands';
import type { User } from '../data/users';
import { readJson } from '../http/body';
import { refuse, refuseUnauthorized } from '../Refusal';
import { renameMember } from '../rest/community/members';
import { readBearerToken, type Sandbox } from '../Sandbox';

/** Field of the request: field of the account. */
const traits = {
  first_name: 'firstName',
  last_name: 'lastName',
  middle_name: 'patronymic',
  email: 'email',
  username: 'username',
} as const satisfies Record<string, keyof User>;

/** The account of the signed-in user, and searches for other users. */
export function addProfileRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  // Handlers use the result without a null check, so this relies on `refuseUnauthorized` never
  // returning normally.
  const requireUser = async (request: FastifyRequest) =>
    (await sandbox.findSignedIn(request)) ?? refuseUnauthorized();

  app.get('/api/profile', async (request) => {
    const user = await requireUser(request);
    return { ...toIdentityUser(user), email: user.email, lsId: user.dealerClientId ?? undefined };
  });

  app.patch('/api/profile', async (request, reply) => {
    const user = await requireUser(request);
    const body = readJson(request);
    const changes: Partial<Record<(typeof traits)[keyof typeof traits], string>> = {};
    for (const [name, field] of Object.entries(traits)) {
      const value = body[name];
      // Values that are not strings are ignored, and so are unchanged ones: sending the current
      // username again triggers no username check. An empty string that differs from the stored
      // value counts as a change.
      if (typeof value === 'string' && value !== user[field]) changes[field] = value;
    }
    // Both checks run before anything is assigned, so a refused username also leaves the other
    // fields as they were.
    if (changes.username !== undefined) {
      checkUsername('profile_change_failed', changes.username);
      checkFree(sandbox.world, { username: changes.username }, user);
    }
    if (Object.keys(changes).length === 0) return reply.code(204).send();
    // `Object.assign` writes into the account itself and returns it, so `renameMember` already
    // receives the new names.
    renameMember(sandbox.world, Object.assign(user, changes));
    return toIdentityUser(user);
  });

  app.get('/api/profile/phone/is-available', (request) => {
    const { phone } = request.query as { phone?: string };
    // "8 900 000 00 01" is looked up as "79000000001". A missing parameter becomes an empty
    // string.
    return !findByPhone(sandbox.world, normalizePhone(phone));
  });

  app.get('/api/profile/username/is-available', (request) => {
    const { username } = request.query as { username?: string };
    return !findByUsername(sandbox.world, username ?? '');
  });

  app.post('/api/profile/phone/request', async (request) => {
    const user = await requireUser(request);
    const phone = checkPhone('profile_change_failed', normalizePhone(readJson(request).phone));
    // Checked before `sendCode`, so no code goes to a number that is already taken.
    checkFree(sandbox.world, { phone });
    return sendCode(sandbox, user, phone, true);
  });

  app.patch('/api/profile/phone/complete', async (request) => {
    const user = await requireUser(request);
    const { flowId, code } = readJson(request);
    // The final `true` corresponds to the `isPhoneChange` flag with which the request route
    // started the flow.
    const flow = sandbox.verifications.complete(flowId, code, user.id, true);
    if (!flow) return refuseField('verification_failed', 'code', 4060006);
    // Checked again, because another account may have taken the number since the code was
    // requested. The number comes from the flow, not from this body, so the one stored is the one
    // that received the code.
    checkFree(sandbox.world, { phone: flow.phone });
    user.phone = flow.phone;
    return { newPhone: formatPhone(flow.phone) };
  });

  app.put('/api/profile/password', async (request) => {
    const user = await requireUser(request);
    const { password } = readJson(request);
    user.password = checkPassword('password_change_failed', password, user.username);
    // A linked dealer client gets the same password, which keeps both sign-ins in step. Without a
    // matching client, only the account changes.
    const client = sandbox.world.dealerClients.find(({ id }) => id === user.dealerClientId);
    if (client) client.password = user.password;
    return {};
  });

  app.delete('/api/profile/delete', async (request, reply) => {
    const user = await sandbox.findSignedIn(request);
    if (user) {
      sandbox.world.users = sandbox.world.users.filter((other) => other !== user);
      sandbox.sessions.closeAllOf(user.id);
      return {};
    }
    // No user was found, but the token may still name a subject, for example after an earlier
    // delete. Repeating the delete then gives 204 instead of an authorization error.
    const isKnownToken = await sandbox.tokens.readSubject(readBearerToken(request) ?? '');
    return isKnownToken ? reply.code(204).send() : refuseUnauthorized();
  });

  app.post('/api/profile/update-ls-id', async (request) => {
    const user = await requireUser(request);
    const { lsId } = readJson(request);
    // Compared as strings, so that 12 and "12" find the same client.
    const client = sandbox.world.dealerClients.find(({ id }) => String(id) === String(lsId));
    // The client number alone proves nothing: the phone must match too.
    if (!client || (client.id !== user.dealerClientId && client.phone !== user.phone))
      return refuse(400, 'profile_change_failed', 'Unknown dealer client.');
    user.dealerClientId = client.id;
    return {};
  });

  /** Both routes find the dealer-system client by phone. Only a linked account can switch brands. */
  for (const [path, needsLink] of [
    ['/api/profile/link-ls', false],
    ['/api/profile/request-brand-change', true],
  ] as const) {
    app.post(path, async (request) => {
      const user = await requireUser(request);
      const { brand } = readJson(request);
      if (!isBrandWord(brand)) return refuse(400, 'bad_request', 'Unknown brand.');
      const client = sandbox.world.dealerClients.find(
        (candidate) => candidate.phone === user.phone && candidate.brand === brand,
      );
      // With a matching client but a null `dealerClientId`, `link-ls` succeeds while
      // `request-brand-change` is refused.
      if (!client || (needsLink && user.dealerClientId === null)) {
        return refuse(400, 'required_data_loading_failed', 'The dealer system has no such client.');
      }
      user.dealerClientId = client.id;
      return {};
    });
  }

  app.get('/api/users/by-phone', async (request) => {
    await requireUser(request);
    const { phone } = request.query as { phone?: string };
    const user = findByPhone(sandbox.world, normalizePhone(phone));
    return user ? toIdentityUser(user) : null;
  });

  app.post('/api/users/many-by-phone-list', async (request) => {
    await requireUser(request);
    const { phones } = readJson(request);
    // Anything but an array counts as an empty list, and the set merges duplicates. The result
    // follows the order of `world.users`, not of the request, and leaves out unknown numbers.
    const wanted = new Set((Array.isArray(phones) ? phones : []).map(normalizePhone));
    return sandbox.world.users.filter(({ phone }) => wanted.has(phone)).map(toIdentityUser);
  });
}
