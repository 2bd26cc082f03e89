/*
 * Registers the HTTP routes through which a test steers a running sandbox: faults, tokens, codes,
 * gateway pushes, notices, contests and appeals. A typical handler reads the JSON body, checks it,
 * changes state held by the sandbox object and answers with the result. Input that fails a check
 * ends in a Refusal with status 400 or 404. Received reports are held differently, in a variable
 * that the handlers of one addControlRoutes call share.
 */
import type { FastifyInstance } from 'fastify';

import type { TechWorkResponse } from '@/api/content/techWorkRecords';

import type { FaultRule } from './FaultRules';
import { findByPhone } from '../auth/accounts';
import { normalizePhone } from '../auth/phone';
import { appealStatuses } from '../data/appeals';
import type { GatewayPush } from '../gateway/Gateway';
import { readJson } from '../http/body';
import { Refusal } from '../Refusal';
import { findOrRefuse } from '../rest/findOrRefuse';
import type { Sandbox } from '../Sandbox';

const REPORT_KINDS = ['analytics', 'attribution', 'marketing', 'crash'];
const REPORT_LIMIT = 2000;

/** Routes that control the sandbox in tests and by hand. README.md lists them. */
export function addControlRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  // Lives in this closure and not in the sandbox object, so sandbox.reset() cannot reach it and
  // the reset route has to empty it separately.
  let reports: { kind: string; at: string; report: unknown }[] = [];

  app.post('/sandbox/reset', () => {
    sandbox.reset();
    reports = [];
    return {};
  });

  app.get('/sandbox/faults', () => sandbox.faults.rules);
  app.post('/sandbox/faults', async (request) => {
    const rule = readJson(request) as Partial<FaultRule>;
    if (typeof rule.path !== 'string') throw new Refusal(400, { message: 'A rule needs a "path"' });
    // The path is repeated after the spread because the check above narrows rule.path to a string,
    // but not the type of the whole rule.
    sandbox.faults.add({ ...rule, path: rule.path });
    return sandbox.faults.rules;
  });
  app.delete('/sandbox/faults', () => {
    sandbox.faults.clear();
    return [];
  });

  app.post('/sandbox/tokens', async (request) => {
    const { lifeSeconds, expire, revoke } = readJson(request);
    // Zero, negative and non-numeric values leave the life as it is, so posting an empty object
    // just reads the current value.
    if (typeof lifeSeconds === 'number' && lifeSeconds > 0) sandbox.tokens.lifeSeconds = lifeSeconds;
    if (expire === true) sandbox.tokens.expireAccessTokens();
    if (revoke === true) sandbox.tokens.revokeRefreshTokens();
    return { lifeSeconds: sandbox.tokens.lifeSeconds };
  });

  app.get('/sandbox/codes/last', (request) => {
    const { phone } = request.query as { phone?: string };
    // A missing or empty phone is passed on as undefined and is not normalized.
    const flow = sandbox.verifications.findLast(phone ? normalizePhone(phone) : undefined);
    if (!flow) throw new Refusal(404, { message: 'There is no unused code' });
    return { phone: flow.phone, code: flow.code, sentAt: new Date(flow.issuedAt).toISOString() };
  });
  app.post('/sandbox/codes', async (request) => {
    const { resendPauseSeconds } = readJson(request);
    // Unlike the token life above, zero is accepted here.
    if (typeof resendPauseSeconds === 'number') sandbox.verifications.resendPauseSeconds = resendPauseSeconds;
    return { resendPauseSeconds: sandbox.verifications.resendPauseSeconds };
  });

  app.get('/sandbox/gateway', () => sandbox.gateway.list());
  app.post('/sandbox/gateway/push', async (request) => {
    const { phone, ...push } = readJson(request) as Partial<GatewayPush> & { phone?: string };
    if (typeof push.event !== 'string') throw new Refusal(400, { message: 'A push needs an "event"' });
    // A phone takes precedence over a userId in the same body. With neither, userId stays
    // undefined and the push is still handed to the gateway.
    const userId = phone ? findByPhone(sandbox.world, normalizePhone(phone))?.id : push.userId;
    // Without this check a mistyped phone would reach the gateway as a push with no userId, just
    // like one that names nobody.
    if (phone && !userId) throw new Refusal(404, { message: 'No user has this phone' });
    return { sent: sandbox.gateway.push({ ...push, event: push.event, userId }) };
  });
  app.post('/sandbox/gateway/drop', () => {
    sandbox.gateway.drop();
    return {};
  });

  app.get('/sandbox/tech-works', () => sandbox.world.techWorks);
  app.post('/sandbox/tech-works', async (request) => {
    const { entities, title, subTitle } = readJson(request) as Partial<TechWorkResponse>;
    if (!Array.isArray(entities))
      throw new Refusal(400, { message: '"entities" must be a list of sections' });
    // The default texts replace only null or missing values, so an empty string from the test is
    // kept.
    const notice = {
      entities,
      title: title ?? 'Технические работы',
      subTitle: subTitle ?? 'Раздел скоро откроется, загляните чуть позже',
    };
    // The list holds one notice at most: a new one replaces the old, and an empty "entities" list
    // removes it.
    sandbox.world.techWorks = entities.length > 0 ? [notice] : [];
    return sandbox.world.techWorks;
  });

  app.post('/sandbox/contests', async (request) => {
    const { id, ...dates } = readJson(request);
    const contest = findOrRefuse(sandbox.world.contests, id);
    for (const key of ['dateStart', 'dateEnd'] as const) {
      // A date left out of the body falls back to the contest's own value. A number counts as
      // milliseconds since 1970 and a string is parsed; both end up stored as ISO text.
      const moment = new Date((dates[key] ?? contest[key]) as string | number);
      if (Number.isNaN(moment.getTime())) throw new Refusal(400, { message: `"${key}" is not a date` });
      contest[key] = moment.toISOString();
    }
    return contest;
  });

  app.get('/sandbox/appeals', () => sandbox.world.appeals);
  app.post('/sandbox/appeals', async (request) => {
    const { id, reply, complete } = readJson(request);
    // Number() lets the id arrive as 9001 or "9001".
    const appeal = sandbox.world.appeals.find(({ FeedbackId }) => FeedbackId === Number(id));
    if (!appeal) throw new Refusal(404, { message: 'No appeal has this "id"' });
    // Row numbers continue from the replies already there: after two replies the next gets RowId
    // 3.
    if (typeof reply === 'string') appeal.replies.push({ RowId: appeal.replies.length + 1, Descr: reply });
    // The status is set on every call, with or without a reply. Unless complete is exactly true,
    // even a completed or cancelled appeal goes back to work.
    appeal.StatusId = complete === true ? appealStatuses.completed : appealStatuses.inWork;
    return appeal;
  });
  app.get('/sandbox/developer-messages', () => sandbox.world.developerMessages);

  app.get('/sandbox/dealer-requests', () => sandbox.world.dealerRequests);

  app.get('/sandbox/requests', (request) => {
    const { operation, path } = request.query as { operation?: string; path?: string };
    // Both filters are optional and combine. The operation is matched by its ending, so
    // "Group.operation" works without the service name. Entries whose operation is null drop out
    // once that filter is given.
    return sandbox.journal.entries.filter(
      (entry) =>
        (!operation || entry.operation?.endsWith(operation)) && (!path || entry.path.startsWith(path)),
    );
  });
  app.delete('/sandbox/requests', () => {
    sandbox.journal.clear();
    return [];
  });

  app.post('/sandbox/reports/:kind', async (request, reply) => {
    const { kind } = request.params as { kind: string };
    if (!REPORT_KINDS.includes(kind))
      throw new Refusal(404, { message: `Allowed kinds: ${REPORT_KINDS.join(', ')}` });
    // The limit counts the new report: slice(-1999) keeps the latest 1999 and this one makes 2000,
    // so the oldest falls out first.
    reports = [
      ...reports.slice(1 - REPORT_LIMIT),
      { kind, at: new Date().toISOString(), report: readJson(request) },
    ];
    return reply.code(204).send();
  });
  app.get('/sandbox/reports', () => reports);
  app.get('/sandbox/reports/:kind', (request) => {
    const { kind } = request.params as { kind: string };
    // An unknown kind gives an empty list here, not a 404 as in the POST route.
    return reports.filter((entry) => entry.kind === kind);
  });
}
