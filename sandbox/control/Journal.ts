import type { FastifyRequest } from 'fastify';

import { maskSecretParameters } from '@/api/client/secretParameters';

import { fingerprint, maskSecrets } from './secrets';

const LIMIT = 2000;

export interface JournalEntry {
  at: string;
  method: string;
  path: string;
  query: Record<string, unknown>;
  /** "service.Group.operation" for backend requests, otherwise null. */
  operation: string | null;
  status: number | null;
  /** The same value for requests with the same access token. */
  bearer: string | null;
  body: unknown;
}

/** Log of received requests for tests. Secrets are masked before they are stored. */
export class Journal {
  entries: JournalEntry[] = [];
  private byRequest = new WeakMap<FastifyRequest, JournalEntry>();

  add(request: FastifyRequest): void {
    const url = new URL(request.url, 'http://sandbox');
    const token = request.headers.authorization;
    const entry: JournalEntry = {
      at: new Date().toISOString(),
      method: request.method,
      path: maskSecretParameters(url.pathname),
      query: maskSecrets(Object.fromEntries(url.searchParams)) as Record<string, unknown>,
      operation: null,
      status: null,
      bearer: token ? fingerprint(token) : null,
      body: undefined,
    };
    this.byRequest.set(request, entry);
    this.entries = [...this.entries.slice(1 - LIMIT), entry];
  }

  complete(request: FastifyRequest, values: Partial<JournalEntry>): void {
    const entry = this.byRequest.get(request);
    if (entry) Object.assign(entry, values);
  }

  setBody(request: FastifyRequest, body: unknown): void {
    if (body instanceof FormData) {
      const fields = [...body].map(([name, value]) => [name, typeof value === 'string' ? value : '(file)']);
      this.complete(request, { body: maskSecrets(Object.fromEntries(fields)) });
    } else {
      // A plain text body may contain secrets, so it is not stored.
      this.complete(request, { body: typeof body === 'string' ? '(text)' : maskSecrets(body) });
    }
  }

  clear(): void {
    this.entries = [];
  }
}
