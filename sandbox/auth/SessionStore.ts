import type { FastifyReply, FastifyRequest } from 'fastify';

import { seal, unseal } from './sealed';

const PURPOSE = 'session';
const COOKIE = 'identity_session';
const SESSION_HEADER = 'xsessiontoken';
const LIFE_SECONDS = 30 * 24 * 3600;

export interface Session {
  token: string;
  userId: string;
  order: number;
}

/**
 * Sessions of the identity service. The app sends a token (password sign-in) or a cookie (code sign-in). The
 * token contains the session, so it stays valid after a restart. Only closed sessions are stored, in memory.
 */
export class SessionStore {
  private closed = new Set<string>();
  private closedUsers = new Map<string, number>();
  private lastOrder = 0;

  open(userId: string): Session {
    const order = this.nextOrder();
    return { token: seal(PURPOSE, { userId, order }), userId, order };
  }

  /** A request may also carry an older session: the latest sign-in wins. */
  find(request: FastifyRequest): Session | null {
    const found = readTokens(request).flatMap((token) => this.read(token) ?? []);
    return found.sort((a, b) => b.order - a.order)[0] ?? null;
  }

  close(request: FastifyRequest, token?: string): void {
    for (const known of [...readTokens(request), token ?? '']) this.closed.add(known);
  }

  closeAllOf(userId: string): void {
    this.closedUsers.set(userId, this.nextOrder());
  }

  private read(token: string): Session | null {
    const content = this.closed.has(token) ? null : unseal<Omit<Session, 'token'>>(PURPOSE, token);
    const isOpen = content && content.order > (this.closedUsers.get(content.userId) ?? 0);
    return isOpen ? { token, ...content } : null;
  }

  /** Based on the clock, so that sessions from before a restart count as older. */
  private nextOrder(): number {
    this.lastOrder = Math.max(Date.now(), this.lastOrder + 1);
    return this.lastOrder;
  }
}

export function setSessionCookie(request: FastifyRequest, reply: FastifyReply, session: Session): void {
  reply.header('set-cookie', `${COOKIE}=${session.token}; Max-Age=${LIFE_SECONDS}; ${attributes(request)}`);
}

/** The logout response deletes the cookie, because scripts cannot delete an HTTP-only cookie. */
export function expireSessionCookie(request: FastifyRequest, reply: FastifyReply): void {
  reply.header('set-cookie', `${COOKIE}=; Max-Age=0; ${attributes(request)}`);
}

/**
 * SameSite: for the browser, "localhost" and "127.0.0.1" are different sites, so it stores the cookie only
 * with these three attributes (loopback counts as secure).
 */
function attributes(request: FastifyRequest): string {
  const { origin } = request.headers;
  const pageHost = origin && URL.canParse(origin) ? new URL(origin).hostname : null;
  const isOtherSite = pageHost !== null && pageHost !== request.hostname;
  return `Path=/; HttpOnly; ${isOtherSite ? 'SameSite=None; Secure; Partitioned' : 'SameSite=Lax'}`;
}

function readTokens(request: FastifyRequest): string[] {
  const header = request.headers[SESSION_HEADER];
  const cookie = (request.headers.cookie ?? '')
    .split('; ')
    .find((pair) => pair.startsWith(`${COOKIE}=`))
    ?.slice(COOKIE.length + 1);
  return [header, cookie].filter((token): token is string => typeof token === 'string' && token !== '');
}
