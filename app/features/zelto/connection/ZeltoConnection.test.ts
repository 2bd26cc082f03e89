import { navigateTo } from '@/navigation/navigationRef';
import { ZAVTelematics } from '@/platform/telematicsSdk';
import { ReturnCodeEnum } from '@/platform/telematicsSdk/enums';
import { ZAVError } from '@/platform/telematicsSdk/ZAVError';
import { changeSession } from '@/services/auth/tokens/session';
import { ZeltoTelematicsAccountApi, ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import { storage } from '@/services/storage/storage';

import { callCar } from './callCar';
import { retrieveZeltoTelematicsCredentials } from './credentials';
import { CarChangedError, DroppedCallError } from './failures';
import { ZeltoConnection } from './ZeltoConnection';

jest.mock('@/services/logger/aLogger');
jest.mock('@/navigation/navigateWhenUnblocked', () => ({ navigateWhenUnblocked: (go: () => void) => go() }));
jest.mock('@/navigation/navigationRef', () => ({
  navigateTo: jest.fn(),
  navigationRef: { addListener: jest.fn() },
}));
jest.mock('@/platform/telematicsSdk', () => {
  const names = [
    'initialize',
    'logout',
    'listenToStateUpdate',
    'removeAllStateListeners',
    'setNewToken',
    'setNewTaskId',
  ];
  return { ZAVTelematics: Object.fromEntries(names.map((name) => [name, jest.fn()])) };
});

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const sdk = jest.mocked(ZAVTelematics);
const createResponse = (data: object) => ({ data }) as never;
const tokenFor = (days: number) =>
  createResponse({
    body: { userToken: 'token', expireDate: new Date(Date.now() + days * DAY).toISOString() },
  });
const getAccount = jest.spyOn(ZeltoTelematicsAccountApi, 'zeltoAccountControllerGetInfoTelematicsUser');
const getToken = jest.spyOn(ZeltoTelematicsAccountApi, 'zeltoAccountControllerGetUserToken');
const getTask = jest.spyOn(ZeltoTelematicsVehicleApi, 'zeltoVehicleControllerGetTask');
const listeners = {
  onActiveChange: jest.fn(),
  onUnreachableChange: jest.fn(),
  onState: jest.fn(),
  onAlarmChange: jest.fn(),
};
const settle = () => jest.advanceTimersByTimeAsync(0);

let connection: ZeltoConnection;
const command = (vin: string, operation: () => Promise<unknown>) =>
  callCar(Object.assign(Object.create(connection) as object, { activeVIN: vin }) as never, operation);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  storage.setTokens('access', 'refresh');
  storage.zeltoTelematicsInfo.clear();
  storage.clearTelematicsTasksInfo();
  getAccount.mockResolvedValue(createResponse({ tUserId: 7 }));
  getToken.mockResolvedValue(tokenFor(180));
  sdk.initialize.mockReturnValue(ReturnCodeEnum.Success);
  connection = new ZeltoConnection(listeners);
});
afterEach(() => jest.useRealTimers());

it.each([
  { days: 40, isForced: false, bodies: [] },
  { days: 20, isForced: false, bodies: [{}] },
  { days: 40, isForced: true, bodies: [{ token: 'token' }] },
])('renews a token of $days days, forced: $isForced, with $bodies', async ({ days, isForced, bodies }) => {
  getToken.mockResolvedValueOnce(tokenFor(days));
  await retrieveZeltoTelematicsCredentials('A');
  await retrieveZeltoTelematicsCredentials('A', isForced);
  expect(getToken.mock.calls.slice(1).flat()).toEqual(bodies);
});

it('connects a car once, and tries again after a failure', async () => {
  sdk.initialize.mockReturnValueOnce(ReturnCodeEnum.ParamFail);
  await connection.initializeSDK('A');
  expect(sdk.listenToStateUpdate).not.toHaveBeenCalled();
  await Promise.all([connection.initializeSDK('A'), connection.initializeSDK('A')]);
  expect(sdk.initialize).toHaveBeenCalledTimes(2);
  expect(listeners.onActiveChange.mock.calls).toEqual([['A']]);
});

it('stores and connects nothing with credentials that arrive after a sign-out', async () => {
  getToken.mockImplementation(async () => {
    changeSession();
    storage.clearTokens();
    connection.reset();
    return tokenFor(180);
  });
  await connection.initializeSDK('A');
  expect(storage.zeltoTelematicsInfo.get().token).toBeNull();
  expect(sdk.initialize).not.toHaveBeenCalled();
});

describe('a connected car', () => {
  beforeEach(() => connection.initializeSDK('A'));

  it('is not reconnected at the start after the user has disconnected it', async () => {
    await connection.deInitializeSDK();
    await connection.connectAtStart('A');
    await connection.initializeSDK('B');
    expect(listeners.onActiveChange.mock.calls.flat()).toEqual(['A', null, 'B']);
  });

  it('is deactivated as soon as another one is chosen, before that one is connected', async () => {
    getToken.mockReturnValueOnce(new Promise(() => undefined));
    storage.zeltoTelematicsInfo.clear();
    void connection.initializeSDK('B');
    await settle();
    expect(listeners.onActiveChange).toHaveBeenLastCalledWith(null);
  });

  it("reports an alarm once, and reconnects instead of caching another car's state", async () => {
    const push = sdk.listenToStateUpdate.mock.calls[0]![0];
    [true, 1, 0].forEach((alarm) => push({ vin: 'A', alarm }));
    push({ vin: 'B', alarm: true });
    await settle();
    expect(listeners.onAlarmChange.mock.calls.flat()).toEqual([true, false]);
    expect(listeners.onState).toHaveBeenCalledTimes(3);
    expect(sdk.initialize.mock.calls.map(([vin]) => vin)).toEqual(['A', 'A']);
  });

  it.each([
    { minutes: 8, renewed: 'new', requests: 0, screens: 0 },
    { minutes: 10, renewed: 'new', requests: 1, screens: 0 },
    { minutes: 10, renewed: null, requests: 1, screens: 1 },
  ])(
    'with a task of $minutes minutes, renewed as $renewed',
    async ({ minutes, renewed, requests, screens }) => {
      getTask.mockResolvedValue(createResponse({ taskId: renewed }));
      await connection.setNewTaskInfo('A', 'task');
      jest.advanceTimersByTime(minutes * MINUTE);
      const operation = jest.fn(async () => undefined);
      void command('A', operation);
      await settle();
      expect(getTask).toHaveBeenCalledTimes(requests);
      expect(navigateTo).toHaveBeenCalledTimes(screens);
      expect(operation).toHaveBeenCalledTimes(1 - screens);
    },
  );

  it('sends no command after a task renewal that timed out', async () => {
    getTask.mockImplementation(
      () => new Promise((resolve) => setTimeout(resolve, MINUTE, createResponse({ taskId: 'new' }))),
    );
    await connection.setNewTaskInfo('A', 'task');
    jest.advanceTimersByTime(10 * MINUTE);
    const operation = jest.fn(async () => undefined);
    void command('A', operation);
    await jest.advanceTimersByTimeAsync(2 * MINUTE);
    expect(navigateTo).toHaveBeenCalledTimes(1);
    expect(operation).not.toHaveBeenCalled();
  });

  it('asks for the access code once for all waiting commands', async () => {
    const commands = Promise.all([1, 2].map((number) => command('A', async () => number)));
    await settle();
    await connection.setNewTaskInfo('A', 'task');
    connection.verificationPromise.current?.resolve();
    expect(await commands).toEqual([1, 2]);
    expect(navigateTo).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['the code', () => Promise.reject(new ZAVError('', 'A00089'))],
    ['a token', () => connection.initializeSDK('B').then(() => Promise.reject(new ZAVError('', 'A00000')))],
  ])('drops a command that waits for %s while another car is chosen', async (_, refuse) => {
    await connection.setNewTaskInfo('A', 'task');
    const operation = jest.fn(refuse);
    const outcome = command('A', operation).catch((failure: unknown) => failure);
    await settle();
    await connection.initializeSDK('B');
    await connection.setNewTaskInfo('B', 'task');
    expect(await outcome).toBeInstanceOf(CarChangedError);
    expect(operation).toHaveBeenCalledTimes(1);
  });

  it('does not take a sign-out for a change of the car', async () => {
    const outcome = command('A', async () => undefined).catch((failure: unknown) => failure);
    await settle();
    changeSession();
    connection.reset();
    expect(await outcome).toHaveProperty('constructor', DroppedCallError);
  });
});
