import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { type ReactNode, useEffect } from 'react';

import { localizedStrings } from '@/services/locale/localizedStrings';
import { socket } from '@/services/realtime/socket';

import { getTelematicsCommandTopic } from '../../live/topics';
import { TelematicsStateEnum } from '../../state/TelematicsStateEnum';
import { useZavozTelematicsCommandsController } from '../controller/useZavozTelematicsCommandsController';
import { ZavozTelematicsCommandsControllerProvider } from '../controller/ZavozTelematicsCommandsControllerProvider';
import { TelematicsCommandsEnum } from '../TelematicsCommandsEnum';
import { useTelematicsFloatingButtons } from './commandRows';
import { useCommandSwitch } from './useCommandSwitch';

const mockUnit = { engine: 'STOPPED', executing: [] as object[], available: [] as string[] };
const mockSend = jest.fn();
const mockShowError = jest.fn();
const mockUnits = [{ id: 'unit' }];
jest.mock('@/services/logger/aLogger');
jest.mock('@/services/auth/useAuth', () => ({ useAuth: () => ({ isAuth: true }) }));
jest.mock('../../live/useUnits', () => ({ useUnits: () => mockUnits }));
jest.mock('../controller/useFreshPositions');
jest.mock('@/ui/kit/toasts/useErrorToast', () => ({ useErrorToast: () => mockShowError }));
jest.mock('../../live/useZavozTelematicsState', () => ({
  useIsUnitKnown: () => true,
  useZavozTelematicsValue: (_: string, code: string) =>
    code === 'ENGINE_STATE' ? mockUnit.engine : undefined,
}));
jest.mock('@/services/backend/registry/telematics', () => ({
  TelematicsUnitsApi: {
    securityObjectControllerGetExecutingCommands: async () => ({ data: mockUnit.executing }),
    securityObjectControllerGetAvailableCommands: async () => ({
      data: mockUnit.available.map((mobileCode) => ({ mobileCode })),
    }),
    securityObjectControllerSendCommand: async (_: string, body: object) => ({ data: await mockSend(body) }),
  },
  TelematicsCommandsHistoryApi: {
    historyCommandControllerGetExecutableCommand: async (id: string) => ({ data: { id, result: 'SENT' } }),
  },
}));

let client: QueryClient;
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    <ZavozTelematicsCommandsControllerProvider>{children}</ZavozTelematicsCommandsControllerProvider>
  </QueryClientProvider>
);
/** Waits for turns of the event loop instead of a time, which would be too short on a busy machine. */
const settle = () =>
  act(async () => {
    for (let turn = 0; turn < 20; turn += 1) await new Promise((resolve) => setTimeout(resolve));
  });

async function renderEngineButton() {
  const button = renderHook(
    () => {
      const { setOpenTelematicsUnitId } = useZavozTelematicsCommandsController();
      useEffect(() => setOpenTelematicsUnitId('unit'), [setOpenTelematicsUnitId]);
      return useCommandSwitch({
        unitId: 'unit',
        stateKey: TelematicsStateEnum.EngineState,
        activeStateValue: 'RUNNING',
        activateCommandKey: TelematicsCommandsEnum.RemoteOn,
        deactivateCommandKey: TelematicsCommandsEnum.RemoteOff,
      });
    },
    { wrapper },
  );
  await settle();
  return button;
}

beforeAll(() => localizedStrings.setLanguage('en'));
beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(mockUnit, { engine: 'STOPPED', executing: [] });
  client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
});

it.each([
  ['STOPPED', 'REMOTEON', 'SENT', true],
  ['RUNNING', 'REMOTEOFF', 'SENT', true],
  ['RUNNING', 'REMOTEON', 'SENT', false],
  ['STOPPED', 'REMOTEON', 'TIMEOUT', false],
  ['STOPPED', 'HORN_ON', 'SENT', false],
])('engine %s, command %s with result %s: isPending is %s', async (engine, command, result, isPending) => {
  Object.assign(mockUnit, { engine, executing: [{ id: 'c1', command, result }] });
  expect((await renderEngineButton()).result.current.isPending).toBe(isPending);
});

it('is pending until the state changes or the command has a result', async () => {
  mockSend.mockImplementation(({ mobileCode }) => ({ id: mobileCode, command: mobileCode, result: 'SENT' }));
  const { result, rerender } = await renderEngineButton();
  await act(() => result.current.run());
  expect(result.current.isPending).toBe(true);
  mockUnit.engine = 'RUNNING';
  rerender({});
  expect(result.current).toMatchObject({ isPending: false, isActive: true });

  await act(() => result.current.run());
  expect(result.current.isPending).toBe(true);
  act(() =>
    socket
      .listeners(getTelematicsCommandTopic('REMOTEOFF'))
      .forEach((listen) => listen({ result: 'FAILED' })),
  );
  await waitFor(() => expect(result.current).toMatchObject({ isPending: false, isActive: true }));
});

it.each([
  [{ message: 'ALREADY_EXECUTING' }, 'The command is already executing'],
  [{ message: 'The unit sleeps' }, 'The unit sleeps'],
  [undefined, 'Something went wrong'],
])('shows the error %j and is not pending', async (data, text) => {
  mockSend.mockRejectedValue(Object.assign(new AxiosError('Refused'), { response: { data } }));
  const { result } = await renderEngineButton();
  await act(() => result.current.run());
  expect(mockShowError.mock.calls).toEqual([[text]]);
  expect(result.current.isPending).toBe(false);
});

it('shows a network error, and follows the command if the unit has received it', async () => {
  const { result } = await renderEngineButton();
  mockSend.mockRejectedValue(new AxiosError('Network Error'));
  mockUnit.executing = [{ id: 'c1', command: 'REMOTEON', result: 'SENT' }];
  await act(() => result.current.run());
  expect(mockShowError.mock.calls).toEqual([[localizedStrings.connection.notConnection]]);
  await waitFor(() => expect(result.current.isPending).toBe(true));
  expect(mockSend).toHaveBeenCalledTimes(1);
});

it.each([
  [
    ['LOCK_ON', 'GUARD_ON', 'REMOTEON'],
    ['REMOTEON at RUNNING', 'GUARD_ON at GUARD_MODE_ON'],
  ],
  [['LOCK_ON', 'REMOTEOFF', 'GUARD_OFF'], ['LOCK_OFF at OPEN']],
])('with the available commands %j, shows the main buttons %j', async (available, expected) => {
  mockUnit.available = available;
  const { result } = renderHook(() => useTelematicsFloatingButtons('unit'), { wrapper });
  await waitFor(() =>
    expect(result.current.map((row) => `${row.activateCommandKey} at ${row.activeStateValue}`)).toEqual(
      expected,
    ),
  );
});
