/*
 * Drives one sandbox server over HTTP and a socket to check how the simulated car and the
 * telematics platform answer. The server starts once for all tests and runs in this process, so
 * mocking Date.now also moves its clock. Before each test the world is reset and a fresh session
 * with VIN, token and task id is made; call sends that session with an operation, and steer
 * changes the car behind it. A refusal shows up as a code in the returned body.
 */
import { sm4 } from 'sm-crypto';
import { io } from 'socket.io-client';

import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';

import { SEEDED_ACCESS_CODE } from '../data/telematics/zelto';
import { fleetOwner, type User, users } from '../data/users';
import { type RunningSandbox, startSandbox } from '../server';
import { TELEMATICS_PAGE_KEY } from '../settings';
import { createClient, signInAs, START_TIMEOUT_MS, type TestClient } from '../testing';
import type { RelayedCall } from './callCar';
import type { CarSteering } from './carRoutes';

const VIN = 'XAVX12E47N0000101';
const NEW_VIN = 'XAVX14A22K0000103';
const owner = users[0]!;
const bearers = new Map<User, { authorization: string }>();
let sandbox: RunningSandbox;
let client: TestClient;
let session: RelayedCall;

const post = async (path: string, body: object, user = owner) =>
  (await client.call('POST', path, body, bearers.get(user))).body;
const zelto = (path: string, body: object, user?: User) => post(`/telematics/v1/zelto/${path}`, body, user);
const steer = (steering: CarSteering) => post(`/sandbox/cars/${VIN}`, steering);
const call = (operation: string, args: unknown[] = [], changes?: RelayedCall) =>
  post(`/sandbox/car/${operation}`, { ...session, args, ...changes });
const getToken = async (user?: User): Promise<string> =>
  (await zelto('account/login', {}, user)).body.userToken;
const checkCode = (password: string, vin = VIN, user?: User) =>
  zelto('vehicle/check-password', { vin, password }, user);
/**
 * Freezes the clock at its present reading plus the given minutes. A second call reads the already
 * mocked time, so calls add up: 9, 9 and 10 minutes put the clock 28 minutes ahead.
 */
const passMinutes = (minutes: number) =>
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
  client = createClient(sandbox);
  for (const user of [owner, fleetOwner]) bearers.set(user, await signInAs(sandbox, user));
}, START_TIMEOUT_MS);
beforeEach(async () => {
  // The reset comes before the session, so that token and task belong to the fresh world. The
  // sign-ins in bearers are made once and used across resets.
  await post('/sandbox/reset', {});
  await steer({ delayMs: 0 });
  session = { vin: VIN, token: await getToken(), taskId: (await checkCode(SEEDED_ACCESS_CODE)).body.taskId };
});
// Without this the frozen clock of passMinutes would carry over into the next test.
afterEach(() => jest.restoreAllMocks());
afterAll(() => sandbox.close());

it('rejects an engine start for token, binding, task, permission and doors, in this order', async () => {
  const start = async (changes?: RelayedCall) => (await call('startEngine', [10], changes)).refusal;
  // All obstacles exist at once and are removed one by one, so each expected code shows which
  // check comes first. With token and task both bad, for example, the token's code A00000 is
  // returned.
  await steer({ state: { doorsUnlocked: true }, withoutPermissions: [2011, 2012] });
  expect(await start({ token: 'foreign', taskId: '' })).toBe('A00000');
  expect(await start({ token: await getToken(fleetOwner), taskId: '' })).toBe('A00088');
  expect(await start({ taskId: '' })).toBe('A00089');
  expect(await start()).toBe('A00084');
  // The new list replaces the old one, which gives 2012 back. One of the two permissions is
  // enough, so now only the unlocked doors stop the start.
  await steer({ withoutPermissions: [2011] });
  expect(await start()).toBe('11');
  await call('lockDoors');
  expect(await start()).toBeUndefined();
});

it('ends a task ten minutes after its last use', async () => {
  for (const [minutes, refusal] of [
    [9, undefined],
    [9, undefined],
    [10, 'A00089'],
  ] as const) {
    // A successful call renews the task: at minute 18 its last use was 9 minutes ago, but at
    // minute 28 it was 10, which is no longer less than the limit.
    passMinutes(minutes);
    expect((await call('getLocation')).refusal).toBe(refusal);
  }
});

it('pushes the state without the position after a command and when the engine stops by itself', async () => {
  const socket = io(sandbox.url, { path: '/sandbox/car-updates', transports: ['websocket'], auth: session });
  const states: ZAVVehicleState[] = [];
  // Must be called after the listener that fills states is registered: listeners run in that
  // order, so the count includes the state just received.
  const received = (count: number) =>
    new Promise<void>((resolve) => socket.on('state', () => states.length >= count && resolve()));
  socket.on('state', (state: ZAVVehicleState) => states.push(state));
  await received(1);
  // Listens before the command is sent, so no push is missed. 0.001 minutes is 60 ms, so the
  // engine stops by itself within the test.
  await Promise.all([received(3), call('startEngine', [0.001])]);
  socket.close();
  expect(states.map(({ engineState, lat }) => [engineState, lat])).toEqual(
    [false, true, false].map((isRunning) => [isRunning, undefined]),
  );
  expect((await call('getLocation')).result.vehicleState.lat).toBeCloseTo(55.76);
});

it('keeps unset climate fields, never heats and cools the same seat, and stops after the given minutes', async () => {
  await call('controlClimate', [{ enable: true, temperature: 25, duration: 5, driverVentilationLevel: 2 }]);
  // No duration is given here, so the end set by the first command stays five minutes away instead
  // of moving to the default ten.
  const { result } = await call('controlSeatsClimate', [{ driverSeatHeatingLevel: 3 }]);
  const heated = { frontConditioner: true, driverSetTemperature: 25, driverSeatHeatingLevel: 3 };
  expect(result.vehicleState).toMatchObject({ ...heated, driverVentilationLevel: 0 });
  passMinutes(5);
  expect((await call('getVehicleState')).result).toMatchObject({
    frontConditioner: false,
    driverSeatHeatingLevel: 0,
  });
});

it.each([
  [0, false, true],
  [1, true, true],
  [2, true, false],
] as const)('returns fuel and battery fields for power type %i', async (powerType, hasFuel, hasBattery) => {
  const { state } = await steer({ vehicle: { powerType } });
  expect(['remainingFuel' in state, 'remainingBattery' in state]).toEqual([hasFuel, hasBattery]);
});

it('fails as often as the control request says, and lists every call', async () => {
  await steer({ fail: { operation: 'openWindows', code: 'A00080', times: 2 }, omitState: true });
  for (const operation of ['closeWindows', 'openWindows', 'openWindows']) await call(operation);
  expect(await call('openWindows')).toEqual({ result: {} });
  const { calls } = await steer({});
  expect(calls.map(({ outcome }: { outcome: string }) => outcome)).toEqual(['ok', 'A00080', 'A00080', 'ok']);
});

it('binds a car with a new access code, and unbinds it only with that code', async () => {
  const account = { vin: NEW_VIN, phone: owner.phone, password: '777111', isPrimary: true, language: 'EN' };
  expect((await zelto('account', account, fleetOwner)).code).toBe('A00146');
  expect((await zelto('account', account)).body.tUserId).toBeTruthy();
  expect((await zelto('vehicle/unbind', { vin: NEW_VIN, password: SEEDED_ACCESS_CODE })).code).toBe('A00285');
  expect((await call('getVehicleState', [], { vin: NEW_VIN })).result.mileage).toBe(61400);
  await zelto('vehicle/unbind', account);
  expect((await call('getVehicleState', [], { vin: NEW_VIN })).refusal).toBe('A00088');
});

it('shares a car for a period with some functions, but without the rights of the owner', async () => {
  const HOUR = 3_600_000;
  const now = Date.now();
  const grant = {
    vin: VIN,
    password: SEEDED_ACCESS_CODE,
    userId: fleetOwner.id,
    phone: fleetOwner.phone,
    startTime: now - HOUR,
    endTime: now + HOUR / 10,
    authorityList: [{ id: 2, state: 1 }],
  };
  expect((await zelto('vehicle/authority', { ...grant, password: '111111' })).code).toBe('A00285');
  expect((await zelto('vehicle/authority', grant)).code).toBe('000000');
  expect((await zelto('vehicle/authority', { ...grant, startTime: now })).code).toBe('A00649');

  const guest = {
    token: await getToken(fleetOwner),
    taskId: (await checkCode(SEEDED_ACCESS_CODE, VIN, fleetOwner)).body.taskId,
  };
  expect((await call('lockDoors', [], guest)).refusal).toBeUndefined();
  expect((await call('startEngine', [10], guest)).refusal).toBe('A00084');
  for (const path of ['vehicle/unbind', 'vehicle/authority'])
    expect((await zelto(path, grant, fleetOwner)).code).toBe('A00146');
  // The share ends after HOUR / 10, which is 6 minutes, so 7 minutes are enough to end it while
  // the ten-minute task would still be live.
  passMinutes(7);
  expect((await call('getVehicleState', [], guest)).refusal).toBe('A00088');
});

it('sets the access code of a bulk job for its cars', async () => {
  const vin = 'XAVX14F00P0001002';
  const payload = { phone: fleetOwner.phone, language: 'RU', password: '777111' };
  const job = await post(
    '/users/v1/bulk-forms/activate-telematics',
    { isAll: false, items: [vin, NEW_VIN], payload },
    fleetOwner,
  );
  expect(job.countItems).toBe(1);
  await post(`/sandbox/jobs/${job.id}/advance`, {});
  expect((await checkCode('777111', vin, fleetOwner)).code).toBe('000000');
});

it('shows the parameters of the URL on the service page as escaped text', async () => {
  // encrypt returns hex, which is turned into base64 below because the page decodes its parameter
  // from base64.
  const hex = sm4.encrypt('{"deviceId":"<b>VIN</b>"}', Buffer.from(TELEMATICS_PAGE_KEY).toString('hex'));
  const open = (data: string) => client.call('GET', `/pages/telematics/?data=${data}&appname=arvel`);
  expect((await open(Buffer.from(hex, 'hex').toString('base64'))).body).toContain('&#60;b&#62;VIN');
  // AAAA decodes to three bytes, less than one 16-byte SM4 block, so no JSON comes out of it.
  expect((await open('AAAA')).status).toBe(400);
});
