/** @jest-environment node */
import { startSandbox, type RunningSandbox } from '../server';
import { START_TIMEOUT_MS } from '../testing';

/**
 * Shared by the tests below, so fault rules added by one test stay for the next unless their
 * `times` runs out.
 */
let sandbox: RunningSandbox;

beforeAll(async () => {
  // Port 0 lets the system pick a free port, so the tests must take the address from sandbox.url.
  sandbox = await startSandbox({ port: 0, quiet: true });
}, START_TIMEOUT_MS);
afterAll(() => sandbox.close());

const addFault = (rule: object) =>
  fetch(`${sandbox.url}/sandbox/faults`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(rule),
  });
const ask = async (path = '/map/style.json') => {
  const response = await fetch(sandbox.url + path);
  return { status: response.status, body: await response.json() };
};

it('fails as many matching requests as `times` says', async () => {
  await addFault({ path: '/map/*', status: 503, body: { message: 'Closed' }, times: 1 });
  // Both rules match the same path. The first answers one request with 503, the second breaks the
  // next, and the third request gets through.
  await addFault({ path: '/map/style.json', kind: 'drop', times: 1 });

  expect((await ask('/sandbox/faults')).body).toHaveLength(2);
  expect(await ask()).toEqual({ status: 503, body: { message: 'Closed' } });
  await expect(ask()).rejects.toThrow();
  expect((await ask()).status).toBe(200);
});

it('can close while a request hangs', async () => {
  // This test closes its server, so it needs its own.
  const other = await startSandbox({ port: 0, quiet: true });
  await fetch(`${other.url}/sandbox/faults`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ path: '*', kind: 'hang' }),
  });
  // Handling both outcomes at once keeps the expected rejection from being reported as unhandled.
  const hanging = fetch(`${other.url}/login`).then(
    () => 'response',
    () => 'broken',
  );
  await new Promise((resolve) => setTimeout(resolve, 100));
  await other.close();
  expect(await hanging).toBe('broken');
});
