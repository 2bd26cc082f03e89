import type { FastifyInstance, FastifyRequest } from 'fastify';

import { Refusal } from '../Refusal';

/** Routes get the raw bytes, because one service sends content types that no parser supports. */
export function acceptAnyBody(app: FastifyInstance): void {
  app.removeAllContentTypeParsers();
  app.addContentTypeParser('*', { parseAs: 'buffer' }, (_request, body, done) => done(null, body));
}

/** JSON is parsed, forms become `FormData`, everything else is text. */
export async function readBody(request: FastifyRequest): Promise<unknown> {
  const text = readText(request);
  if (!text) return undefined;
  const type = request.headers['content-type'] ?? '';
  if (/^multipart\/form-data|^application\/x-www-form-urlencoded/i.test(type)) {
    const bytes = new Uint8Array(request.body as Buffer);
    return new Response(bytes, { headers: { 'content-type': type } }).formData().catch(refuseBody);
  }
  return /json/i.test(type) ? parseJson(text) : text;
}

/** Parses a JSON object, whatever the content type says. Returns {} if there is none. */
export function readJson(request: FastifyRequest): Record<string, unknown> {
  const text = readText(request);
  const value = text ? parseJson(text) : null;
  return value !== null && typeof value === 'object' ? (value as Record<string, unknown>) : {};
}

export function readForm(request: FastifyRequest): URLSearchParams {
  return new URLSearchParams(readText(request));
}

function readText({ body }: FastifyRequest): string {
  return Buffer.isBuffer(body) ? body.toString('utf8') : '';
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return refuseBody();
  }
}

function refuseBody(): never {
  throw new Refusal(400, { code: 'bad_request', message: 'The body does not match its content type.' });
}
