import { QueryClient } from '@tanstack/react-query';

import type { TelematicsCommandState } from '@/api/telematics/unitRecords';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { socket } from '@/services/realtime/socket';
import { changeToasts } from '@/ui/kit/toasts/changeToasts';
import type { Toast } from '@/ui/kit/toasts/toastTypes';

import { getTelematicsCommandStateQueryKey } from '../queries';
import { CommandFollower } from './CommandFollower';

type State = Partial<TelematicsCommandState>;

/** Pending requests, the oldest first. */
const mockRequests: { resolve: (response: { data: State }) => void; reject: (failure: Error) => void }[] = [];
jest.mock('@/services/logger/aLogger');
jest.mock('@/services/backend/registry/telematics', () => ({
  TelematicsCommandsHistoryApi: {
    historyCommandControllerGetExecutableCommand: () =>
      new Promise((resolve, reject) => mockRequests.push({ resolve, reject })),
  },
}));

const command = { id: 'c1', command: 'REMOTEON', unitId: 'unit' };
const settle = () => new Promise((resolve) => setTimeout(resolve));
const listeners = (id = 'c1') => socket.listeners(`C:${id}`);
const push = (state: State) =>
  [...listeners()].forEach((listen) => listen({ command: 'REMOTEON', ...state }));

async function respond(state: State) {
  await settle();
  mockRequests.shift()!.resolve({ data: { ...command, ...state } });
  await settle();
}

let client: QueryClient;
let follower: CommandFollower;
let toasts: readonly Toast[];
const messages = () => toasts.map(({ message }) => message);

beforeAll(() => localizedStrings.setLanguage('en'));
beforeEach(() => {
  mockRequests.length = 0;
  toasts = [];
  client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  follower = new CommandFollower(client, (action) => (toasts = changeToasts(toasts, action)));
});
afterEach(() => follower.stopAll());

it.each<[string, State, string]>([
  ['REMOTEON', { result: 'SUCCESS' }, 'The engine is successfully started'],
  ['REMOTEON', { result: 'FAILED', status: 'ENGINE_START_FAIL_ALREADY' }, 'Engine already running'],
  ['REMOTEON', { result: 'TIMEOUT', status: 'constructor' }, 'REMOTEON has been failed'],
  ['ADJ', { result: 'SUCCESS' }, 'ADJ has been successfully completed'],
])('shows the result of %s, %j, and does not follow it again', (code, state, message) => {
  follower.registerActiveCommand({ ...command, command: code });
  follower.registerActiveCommand(command);
  expect(listeners()).toHaveLength(1);
  push({ result: 'SENT' });
  expect(toasts).toMatchObject([{ showActivityIndicator: true }]);

  push(state);
  follower.registerActiveCommand(command);
  expect(toasts).toMatchObject([{ message, isAutoDismissible: true }]);
  expect(listeners()).toHaveLength(0);
});

it('fetches a result whose message came before the subscription', async () => {
  follower.registerActiveCommand(command);
  await respond({ result: 'SUCCESS' });
  expect(messages()).toEqual(['The engine is successfully started']);
});

it('does not replace the result with a late "SENT"', async () => {
  follower.registerActiveCommand(command);
  await settle();
  push({ result: 'SUCCESS' });
  await respond({ result: 'SENT' });
  expect(client.getQueryData(getTelematicsCommandStateQueryKey('unit', 'c1'))).toMatchObject({
    result: 'SUCCESS',
  });
  expect(messages()).toEqual(['The engine is successfully started']);
});

it('polls for a result that comes without a message', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  follower.registerActiveCommand(command);
  await respond({ result: 'SENT' });
  await jest.advanceTimersByTimeAsync(5000);
  await respond({ result: 'FAILED', status: 'TIMEOUT' });
  jest.useRealTimers();
  expect(messages()).toEqual(['Command has timed out']);
});

it('stops following a command whose result cannot be requested for a minute', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  follower.registerActiveCommand(command);
  for (let second = 0; second < 60; second += 5) {
    mockRequests.shift()?.reject(new Error('No response'));
    await jest.advanceTimersByTimeAsync(5000);
  }
  jest.useRealTimers();
  await settle();
  expect(messages()).toEqual(['Command has timed out']);
  expect(follower.getPending()).toEqual([]);
  expect([mockRequests, listeners()]).toEqual([[], []]);
});

it('hides the progress toast after a failed request, and stays subscribed', async () => {
  follower.registerActiveCommand(command);
  push({ result: 'SENT' });
  await settle();
  mockRequests.shift()!.reject(new Error('No response'));
  await settle();
  expect(toasts).toEqual([]);
  push({ result: 'SUCCESS' });
  expect(toasts).toHaveLength(1);
});

it('follows executing commands of a unit once, except position commands', () => {
  const running = (id: string, code: string, result: State['result'] = 'SENT') => ({
    [code]: { id, command: code, result },
  });
  follower.adopt('unit', {
    ...running('c1', 'REMOTEON'),
    ...running('c2', 'POSITION'),
    ...running('c3', 'HORN_ON', 'TIMEOUT'),
  });
  follower.adopt('unit', running('c4', 'LIGHT_ON'));
  expect(messages()).toEqual(['Starting...']);
});

it('shows no progress toast while the remote control of the unit is open', () => {
  follower.registerActiveCommand(command);
  expect(messages()).toEqual(['Starting...']);
  follower.setOpenTelematicsUnitId('another');
  follower.setOpenTelematicsUnitId('unit');
  expect(toasts).toEqual([]);
  follower.setOpenTelematicsUnitId(null);
  expect(messages()).toEqual(['Starting...']);
  follower.setOpenTelematicsUnitId('unit');
  expect(toasts).toEqual([]);
});

it('ignores a pending response after a change of the user', async () => {
  follower.registerActiveCommand(command);
  push({ result: 'SENT' });
  follower.stopAll();
  await respond({ result: 'SUCCESS' });
  expect(toasts).toEqual([]);
  expect(listeners()).toHaveLength(0);
});
