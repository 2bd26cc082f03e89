/*
 * Answers a request for one byte range of a buffer in memory with the status 200, 206 or 416.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';

/** Supports the `Range` header: players need it to seek. */
export function sendInRanges(request: FastifyRequest, reply: FastifyReply, bytes: Uint8Array): FastifyReply {
  const { length } = bytes;
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  reply.header('accept-ranges', 'bytes');
  // Several ranges, other units and a bare "bytes=-" end here too, and get everything with status
  // 200.
  if (!from && !to) return reply.send(Buffer.from(bytes));

  // "bytes=-500" means the last 500 bytes.
  const start = from ? Number(from) : Math.max(length - Number(to), 0);
  const end = from && to ? Math.min(Number(to), length - 1) : length - 1;
  // Also reached by "bytes=-0" and by an empty buffer, where `end` is -1.
  if (start > end) return reply.code(416).header('content-range', `bytes */${length}`).send();
  return reply
    .code(206)
    .header('content-range', `bytes ${start}-${end}/${length}`)
    .send(Buffer.from(bytes.subarray(start, end + 1)));
}
