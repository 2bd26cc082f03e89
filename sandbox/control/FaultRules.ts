import type { FastifyReply, FastifyRequest } from 'fastify';
import { setTimeout as wait } from 'node:timers/promises';

/** A failure for all requests that match. */
export interface FaultRule {
  /** URL path. "*" matches any text: "/garage/*". */
  path: string;
  method?: string;
  /** Number of requests that fail. Without it, all. */
  times?: number;
  delayMs?: number;
  /** Respond with this status and body instead of the real response. */
  status?: number;
  body?: unknown;
  /** Replaces the field `at` ("data.0.tags") of the response. Without a value the field is removed. */
  damage?: { at: string; value?: unknown };
  /** "drop-response" breaks the connection after the request was processed, "hang" never responds. */
  kind?: 'drop' | 'drop-response' | 'hang';
}

type Fields = Record<string, unknown>;

export class FaultRules {
  rules: FaultRule[] = [];

  private withoutResponse = new WeakSet<FastifyRequest>();
  private damages = new WeakMap<FastifyRequest, NonNullable<FaultRule['damage']>>();

  add(rule: FaultRule): void {
    this.rules.push({ ...rule });
  }

  clear(): void {
    this.rules = [];
  }

  /** Runs before a route. May respond or break the connection itself. */
  async apply(request: FastifyRequest, reply: FastifyReply): Promise<FastifyReply | undefined> {
    const rule = this.take(request);
    if (!rule) return undefined;
    if (rule.delayMs) await wait(rule.delayMs);
    if (rule.kind === 'hang') return reply.hijack();
    if (rule.kind === 'drop') return breakConnection(reply);
    if (rule.damage) this.damages.set(request, rule.damage);
    if (rule.kind === 'drop-response') this.withoutResponse.add(request);
    return rule.status
      ? reply.code(rule.status).send(rule.body ?? { message: 'Failed on demand' })
      : undefined;
  }

  /** Runs after a route. Returns false if it broke the connection instead of sending the response. */
  allowsResponse(request: FastifyRequest, reply: FastifyReply): boolean {
    if (!this.withoutResponse.has(request)) return true;
    breakConnection(reply);
    return false;
  }

  /** Runs after a route. Returns the changed response body. */
  damage(request: FastifyRequest, body: unknown): unknown {
    const damage = this.damages.get(request);
    if (!damage || typeof body !== 'string') return body;
    const data: unknown = JSON.parse(body);
    const keys = damage.at.split('.');
    const last = keys.pop()!;
    const holder = keys.reduce((value, key) => (value as Fields | undefined)?.[key], data);
    if (typeof holder === 'object' && holder !== null) (holder as Fields)[last] = damage.value;
    return JSON.stringify(data);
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

/** Starts a response before breaking the connection: otherwise the browser silently repeats the request. */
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
