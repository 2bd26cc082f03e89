/*
 * Checks `sendInRanges` through a Fastify route whose ten bytes are the digits of their own
 * positions, so a body shows which bytes were cut.
 */
import fastify from 'fastify';

import { sendInRanges } from './ranges';

const app = fastify().get('/', (request, reply) => sendInRanges(request, reply, Buffer.from('0123456789')));

// "8-99" runs past the end and is shortened, while "10-" starts past it and is refused.
test.each([
  ['', 200, '0123456789', undefined],
  ['bytes=0-', 206, '0123456789', 'bytes 0-9/10'],
  ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
  ['bytes=8-99', 206, '89', 'bytes 8-9/10'],
  ['bytes=-3', 206, '789', 'bytes 7-9/10'],
  ['bytes=10-', 416, '', 'bytes */10'],
])('the range "%s" gets the status %i', async (range, status, body, contentRange) => {
  const response = await app.inject({ url: '/', headers: { range } });
  expect([response.statusCode, response.body, response.headers['content-range']]).toEqual([
    status,
    body,
    contentRange,
  ]);
});
