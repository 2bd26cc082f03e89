import type { FastifyReply, FastifyRequest } from 'fastify';

/** Sends a file, or the one part of it that the `Range` header asks for: without that no player can seek. */
export function sendInRanges(request: FastifyRequest, reply: FastifyReply, bytes: Uint8Array): FastifyReply {
  const { length } = bytes;
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  reply.header('accept-ranges', 'bytes');
  if (!from && !to) return reply.send(Buffer.from(bytes));

  // "bytes=-500" asks for the last 500.
  const start = from ? Number(from) : Math.max(length - Number(to), 0);
  const end = from && to ? Math.min(Number(to), length - 1) : length - 1;
  if (start > end) return reply.code(416).header('content-range', `bytes */${length}`).send();
  return reply
    .code(206)
    .header('content-range', `bytes ${start}-${end}/${length}`)
    .send(Buffer.from(bytes.subarray(start, end + 1)));
}
