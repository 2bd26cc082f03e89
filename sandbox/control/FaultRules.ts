import type { FastifyReply, FastifyRequest } from 'fastify';
import { setTimeout as wait } from 'node:timers/promises';

/** What goes wrong with the requests that match. */
export interface FaultRule {
  /** Address path, "*" standing for any text: "/garage/*". */
  path: string;
  method?: string;
  /** How many requests it hits; all when absent. */
  times?: number;
  delayMs?: number;
  /** Answer with this status and body in place of the real answer. */
  status?: number;
  body?: unknown;
  /** Puts `value` in place of the field of the answer at `at` ("data.0.tags"); without one the field is missing. */
  damage?: { at: string; value?: unknown };
  /** "drop" breaks the connection, "drop-answer" does so once the work is done, "hang" never answers. */
  kind?: 'drop' | 'drop-answer' | 'hang';
}

type Fields = Record<string, unknown>;

export class FaultRules {
  rules: FaultRule[] = [];

  private unanswered = new WeakSet<FastifyRequest>();
  private damages = new WeakMap<FastifyRequest, NonNullable<FaultRule['damage']>>();

  add(rule: FaultRule): void {
    this.rules.push({ ...rule });
  }

  clear(): void {
    this.rules = [];
  }

  /** Runs before a route; ends the request itself where the rule says so. */
  async apply(request: FastifyRequest, reply: FastifyReply): Promise<FastifyReply | undefined> {
    const rule = this.take(request);
    if (!rule) return undefined;
    if (rule.delayMs) await wait(rule.delayMs);
    if (rule.kind === 'hang') return reply.hijack();
    if (rule.kind === 'drop') return breakConnection(reply);
    if (rule.damage) this.damages.set(request, rule.damage);
    if (rule.kind === 'drop-answer') this.unanswered.add(request);
    return rule.status
      ? reply.code(rule.status).send(rule.body ?? { message: 'Failed on demand' })
      : undefined;
  }

  /** Runs after a route. False where the answer must not be sent; the connection is broken then. */
  letsAnswer(request: FastifyRequest, reply: FastifyReply): boolean {
    if (!this.unanswered.has(request)) return true;
    breakConnection(reply);
    return false;
  }

  /** Runs after a route, with the body of its answer. */
  damage(request: FastifyRequest, body: unknown): unknown {
    const damage = this.damages.get(request);
    if (!damage || typeof body !== 'string') return body;
    const answer: unknown = JSON.parse(body);
    const keys = damage.at.split('.');
    const last = keys.pop()!;
    const holder = keys.reduce((value, key) => (value as Fields | undefined)?.[key], answer);
    if (typeof holder === 'object' && holder !== null) (holder as Fields)[last] = damage.value;
    return JSON.stringify(answer);
  }

  private take({ method, url }: FastifyRequest): FaultRule | undefined {
    const path = url.split('?')[0] ?? '';
    const rule = this.rules.find(
      (candidate) => (!candidate.method || candidate.method === method) && matches(candidate.path, path),
    );
    if (rule?.times !== undefined && --rule.times <= 0)
      this.rules = this.rules.filter((other) => other !== rule);
    return rule;
  }
}

/** A browser silently repeats a request whose connection breaks before the answer begins, so it begins. */
function breakConnection(reply: FastifyReply): FastifyReply {
  reply.hijack();
  reply.raw.writeHead(200, { ...(reply.getHeaders() as Record<string, string>), 'content-length': '1000' });
  reply.raw.write('{', () => reply.raw.destroy());
  return reply;
}

function matches(pattern: string, path: string): boolean {
  const source = pattern.split('*').map((text) => text.replace(/[\\^$.+?()[\]{}|]/g, '\\$&'));
  return new RegExp(`^${source.join('.*')}$`).test(path);
}
