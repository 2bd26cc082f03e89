/** @jest-environment node */
import fastify from 'fastify';

import { type Handler, paginate } from './handler';
import type { RestOperation } from './loadOperations';
import { addRestRoutes } from './router';
import { acceptAnyBody } from '../../http/body';
import { handleErrors, refuseWithStatus200 } from '../../Refusal';
import { Sandbox } from '../../Sandbox';

/**
 * Shared by all tests. The last one compares the whole list, so a test that makes the router print
 * another line would break it.
 */
const printed: string[] = [];
const sandbox = new Sandbox((text) => printed.push(text));
/**
 * `fetch` may keep connections open, and `close` should not wait for them.
 */
const app = fastify({ forceCloseConnections: true });
let url: string;

/**
 * A stand-alone operation with only the fields that the router reads, so these tests don't depend
 * on the real API tables.
 */
const operation = (method: string, path: string, handler?: Handler, isSecured = false) =>
  ({ id: `test.${path}`, method, path, handler, isSecured }) as RestOperation;

beforeAll(async () => {
  acceptAnyBody(app);
  handleErrors(app, sandbox.print);
  addRestRoutes(app, sandbox, [
    operation('GET', '/a/cars', ({ world, query }) => paginate(world.cars.slice(0, 5), query)),
    operation('GET', '/a/me', ({ requireUser }) => requireUser().username, true),
    operation('POST', '/a/refused', () => refuseWithStatus200({ ErrorInfo: 'Closed' })),
    operation('POST', '/a/echo', async ({ body, form }) => {
      // A file cannot be written as JSON, so its text is returned instead.
      const file = form.get('file');
      return { body, name: form.get('name'), file: file instanceof Blob ? await file.text() : null };
    }),
    operation('GET', '/a/later'),
  ]);
  // Port 0 lets the system choose a free port, so parallel test runs don't collide.
  url = await app.listen({ port: 0, host: '127.0.0.1' });
});
afterAll(() => app.close());

async function ask(path: string, init?: RequestInit) {
  const response = await fetch(url + path, init);
  return { status: response.status, body: await response.json() };
}

it('reads `page[take]` and `page[skip]`', async () => {
  const { body } = await ask('/a/cars?page%5Btake%5D=2&page%5Bskip%5D=4');
  // Five cars with 4 skipped leave one, although two were requested; 4 + 1 reaches the count of 5,
  // so the page is the last.
  expect(body.data).toHaveLength(1);
  expect(body.meta).toEqual({ take: 2, skip: 4, count: 5, isLast: true });
});

it('requires a valid access token for secured operations', async () => {
  const { access_token: token } = await sandbox.tokens.issue(sandbox.world.users[0]!, 'openid');
  const askAs = (authorization: string) => ask('/a/me', { headers: { authorization } });
  // A missing token and an invalid one both end in the same 401.
  expect((await ask('/a/me')).status).toBe(401);
  expect((await askAs('Bearer forged')).status).toBe(401);
  expect((await askAs(`Bearer ${token}`)).body).toBe('vera.roads');
});

it('can return an error with status 200', async () => {
  expect(await ask('/a/refused', { method: 'POST' })).toEqual({ status: 200, body: { ErrorInfo: 'Closed' } });
});

it('parses every kind of body', async () => {
  // For a form the content type must be left out: `fetch` sets it together with the boundary that
  // separates the parts.
  const send = async (body: string | FormData, type?: string) =>
    (await ask('/a/echo', { method: 'POST', body, headers: type ? { 'content-type': type } : {} })).body;

  expect(await send('{"CarId":7}', 'application/*+json')).toMatchObject({ body: { CarId: 7 } });
  expect(await send('plain', 'text/plain')).toMatchObject({ body: 'plain' });
  // The answer is the error, not an echo: broken JSON is refused before the handler runs.
  expect(await send('{broken', 'application/json')).toMatchObject({ code: 'bad_request' });
  const form = new FormData();
  form.append('name', 'Вера');
  form.append('file', new Blob(['bytes']), 'a.txt');
  expect(await send(form)).toMatchObject({ name: 'Вера', file: 'bytes' });
});

it('returns 501 for a missing handler and 404 for an unknown path, and prints both', async () => {
  // The first path is in the table above but has no handler; the second is not in the table at
  // all.
  expect((await ask('/a/later')).status).toBe(501);
  expect((await ask('/a/nothing')).status).toBe(404);
  expect(printed).toEqual([
    '!! No handler for test./a/later',
    '!! No operation has the address GET /a/nothing',
  ]);
});
