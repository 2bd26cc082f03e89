/*
 * Tests fleet car counts, jobs and service bookings through HTTP calls to one running sandbox. The
 * server and the sign-ins are made once, while the data is reset before each test, so tests can
 * change it freely. Requests of a user go through call, and those that steer the sandbox itself go
 * through control.
 */
import { dayFromNow, toDealerDate } from '../data/dates';
import { fleetOwner, type User, users } from '../data/users';
import { type RunningSandbox, startSandbox } from '../server';
import { createClient, signInAs, START_TIMEOUT_MS, type TestClient } from '../testing';

let sandbox: RunningSandbox;
let client: TestClient;
/**
 * Keyed by the user object itself, so tests must pass the same imported objects. Only the users
 * signed in below have an entry.
 */
const bearers = new Map<User, { authorization: string }>();
const owner = users[0]!;

/**
 * Returns only the body, so a test sees a refusal by its content and not by its status code.
 */
const call = async (user: User, method: string, path: string, body?: unknown) =>
  (await client.call(method, path, body, bearers.get(user))).body;
const control = async (path: string, body: object = {}) =>
  (await client.call('POST', `/sandbox/${path}`, body)).body;

// The tokens are fetched once and used in all tests, so a reset must leave them valid.
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
  client = createClient(sandbox);
  for (const user of [owner, fleetOwner]) bearers.set(user, await signInAs(sandbox, user));
}, START_TIMEOUT_MS);
beforeEach(() => control('reset'));
// Gives back the real Date.now after the test that freezes it; otherwise later tests would run at
// a fixed time.
afterEach(() => jest.restoreAllMocks());
afterAll(() => sandbox.close());

it('lists only the fleet cars of the linked brand', async () => {
  const count = async () => (await call(fleetOwner, 'GET', '/users/v1/external/cars/count')).count;
  expect(await count()).toBe(100);
  await call(fleetOwner, 'POST', '/api/profile/request-brand-change', { brand: 'lunaro' });
  expect(await count()).toBe(20);
});

describe('a job', () => {
  it.each(['activate_telematics', 'activate_vidod_card'])('of %s logs every status', async (type) => {
    // The first advance handles 2 of the 5 items, and the second, without a number, finishes the
    // other 3.
    const { id } = await control('jobs', { type, count: 5, stepSeconds: 0 });
    expect(await control(`jobs/${id}/advance`, { items: 2 })).toMatchObject({ status: 'in_progress' });
    expect(await control(`jobs/${id}/advance`)).toMatchObject({ status: 'completed', countCompleted: 5 });
    const { data: logs } = await call(fleetOwner, 'GET', `/users/v1/jobs/${id}/logs`);
    const statuses = new Set(logs.map(({ status }: { status: string }) => status));
    expect(statuses).toEqual(new Set(['success', 'skip', 'error']));
  });

  it('advances with time unless it was stopped, and issues the cards', async () => {
    const start = Date.now();
    // With the clock frozen, progress depends only on the time set below and not on how fast the
    // test runs.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
    const [job, stopped] = [await control('jobs', { count: 3 }), await control('jobs')];
    await call(fleetOwner, 'POST', `/users/v1/jobs/${stopped.id}/stop`);
    const card = () =>
      call(fleetOwner, 'GET', '/users/v1/cars/2b8c1f04-7f0e-4f59-8a34-5c1f6b9a1002/road-assistance');
    expect(await card()).toBe('');

    // After ten seconds 2 of 3 items are done. The card is already there although its job still
    // runs, and the stopped job stays at 0.
    clock.mockReturnValue(start + 10_000);
    expect(await card()).toMatchObject({ typeCard: 'rsa' });
    expect((await call(fleetOwner, 'GET', '/users/v1/jobs')).data).toMatchObject([
      { id: stopped.id, status: 'stoped', countCompleted: 0 },
      { id: job.id, status: 'in_progress', countCompleted: 2 },
    ]);
  });
});

describe('a service booking', () => {
  // The changes are spread last, so each one replaces a valid default value.
  const book = (changes: Record<string, string> = {}) => {
    const order = { carid: '70101', wd: toDealerDate(dayFromNow(2)), wt: '12:30', catid: '1', ...changes };
    return call(owner, 'POST', `/garage/v1/ServiceRecord?${new URLSearchParams(order)}`, 'Стучит');
  };
  const list = () => call(owner, 'GET', '/garage/v1/ServiceRecord');

  // One booking exists after the reset. Cancelling removes that one, so the new booking is what
  // remains.
  it('is made at the personal dealer, and cancelling removes the first one', async () => {
    await book();
    await call(owner, 'DELETE', '/garage/v1/ServiceRecord');
    expect(await list()).toMatchObject([{ CarId: 70101, DealerDescr: 'Арвел Центр Север', Notes: 'Стучит' }]);
  });

  // Each case spoils one field of a valid order. The date 31.02.2099 lies in the future but is not
  // in the calendar.
  it.each<Record<string, string>>([
    { carid: '70104' },
    { wd: toDealerDate(dayFromNow(-1)) },
    { wd: '31.02.2099' },
    { catid: '99' },
  ])('is rejected with %o', async (changes) => {
    // The list still has the one booking that was there before, so nothing was added.
    expect(await book(changes)).toEqual({ ErrorInfo: expect.any(String) });
    expect(await list()).toHaveLength(1);
  });
});
