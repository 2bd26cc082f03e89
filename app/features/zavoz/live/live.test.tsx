import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { socket } from '@/services/realtime/socket';
import { changeToasts } from '@/ui/kit/toasts/changeToasts';
import { type Toast, type ToastDispatchAction, ToastType } from '@/ui/kit/toasts/toastTypes';
import { ToastsDispatchContext } from '@/ui/kit/toasts/useToastsDispatch';

import { getTelematicsEventsQueryKey, getZavozTelematicsHasActiveEventQueryKey } from '../events/queries';
import { getTelematicsLocationQueryKey, getTelematicsStateQueryKey } from '../queries';
import { useZavozTelematicsStates, useZavozTelematicsValue } from './useZavozTelematicsState';
import { ZavozTelematicsNotifier } from './ZavozTelematicsNotifier';
import { ZavozTelematicsStateProvider } from './ZavozTelematicsStateProvider';

const mockAuth = { isAuth: true };
jest.mock('@/services/auth/useAuth', () => ({ useAuth: () => mockAuth }));
const mockReadStatuses = jest.fn(async () => ({ data: [{ code: 'HOOD', value: 'CLOSED' }] }));
jest.mock('@/services/logger/aLogger', () => ({
  aLogger: { debug: jest.fn(), createId: () => String(Math.random()) },
}));
jest.mock('@/services/backend/registry/telematics', () => ({
  TelematicsUnitsApi: {
    securityObjectControllerFindMany: async () => ({
      data: {
        data: [
          { id: 'a', zavozUnitId: '1', vin: 'VIN' },
          { id: 'b', zavozUnitId: '2' },
        ],
      },
    }),
    securityObjectControllerGetStatuses: () => mockReadStatuses(),
  },
}));

let client: QueryClient;
let toasts: readonly Toast[];
const dispatch = (action: ToastDispatchAction) => (toasts = changeToasts(toasts, action));
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    <ToastsDispatchContext.Provider value={dispatch}>
      <ZavozTelematicsStateProvider>
        <ZavozTelematicsNotifier />
        {children}
      </ZavozTelematicsStateProvider>
    </ToastsDispatchContext.Provider>
  </QueryClientProvider>
);

const push = (zavozUnitId: string, type: string, data?: unknown) =>
  act(async () => {
    socket.listeners(`SO:${zavozUnitId}`).forEach((listen) => listen({ type, data }));
    // Waits for turns of the event loop instead of a time, which would be too short on a busy machine.
    for (let turn = 0; turn < 10; turn += 1) await new Promise((resolve) => setTimeout(resolve));
  });

function signIn() {
  mockAuth.isAuth = true;
  toasts = [];
  client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity, retry: false } } });
}

async function renderStates() {
  signIn();
  const states = renderHook(useZavozTelematicsStates, { wrapper });
  await waitFor(() => expect([states.result.current.a?.size, states.result.current.b?.size]).toEqual([1, 1]));
  return states;
}

it('replaces only the state of the unit whose status message has changed it', async () => {
  const { result } = await renderStates();
  const before = result.current;
  await push('1', 'status', [{ code: 'HOOD', value: 'CLOSED' }]);
  await push('1', 'status');
  await push('1', 'status', { not: 'a list' });
  await push('1', 'location', { latitude: 1, longitude: 2, speed: 0 });
  expect(result.current).toBe(before);
  expect(client.getQueryData(getTelematicsLocationQueryKey('a'))).toMatchObject({ speedKm: 0 });

  await push('1', 'status', [{ code: 'HOOD', value: 'CLOSED' }, null, { code: 'HOOD', value: 'OPEN' }]);
  await waitFor(() => expect(result.current.a?.get('HOOD')).toBe('OPEN'));
  expect(result.current.b).toBe(before.b);
});

it('re-renders the consumer of one value only when that value changes', async () => {
  signIn();
  const useHood = jest.fn(() => useZavozTelematicsValue('a', 'HOOD'));
  const { result } = renderHook(useHood, { wrapper });
  await waitFor(() => expect(result.current).toBe('CLOSED'));
  useHood.mockClear();

  await push('1', 'status', [
    { code: 'HOOD', value: 'CLOSED' },
    { code: 'FUEL_VALUE', value: 40 },
  ]);
  await push('1', 'status', [{ code: 'HOOD', value: 'OPEN' }]);
  await waitFor(() => expect(result.current).toBe('OPEN'));
  expect(useHood).toHaveBeenCalledTimes(1);
});

it('shows a toast for each event, links an alarm to its car and invalidates the unread flag', async () => {
  await renderStates();
  const flagsKey = getZavozTelematicsHasActiveEventQueryKey('a');
  client.setQueryData(flagsKey, { hasNotAck: false });
  await push('1', 'event', { code: 'UNKNOWN_CODE' });
  await push('1', 'event', { code: 'CRASH', alarm: true });
  await push('2', 'event', { code: 'CRASH', alarm: true });

  expect(toasts.map((toast) => [toast.type, toast.autoDismissTimeout, toast.toastAction?.payload])).toEqual([
    [ToastType.Info, undefined, undefined],
    [ToastType.Warning, 60_000, { screen: 'ZavozTelematicsRemoteControl', params: { vin: 'VIN' } }],
    [ToastType.Warning, 60_000, undefined],
  ]);
  expect(toasts[0]?.message).toBe('UNKNOWN_CODE');
  expect(client.getQueryData(getTelematicsEventsQueryKey('a', false))).toMatchObject([
    { code: 'CRASH', isAck: false },
    { code: 'UNKNOWN_CODE' },
  ]);
  expect(client.getQueryState(flagsKey)?.isInvalidated).toBe(true);
});

it('refetches the state and invalidates the unread flag after a reconnect', async () => {
  const { result } = await renderStates();
  const flagsKey = getZavozTelematicsHasActiveEventQueryKey('a');
  client.setQueryData(flagsKey, { hasNotAck: false });
  await push('1', 'status', [{ code: 'HOOD', value: 'OPEN' }]);
  await waitFor(() => expect(result.current.a?.get('HOOD')).toBe('OPEN'));

  act(() => socket.io.listeners('reconnect').forEach((listen) => listen(1)));
  await waitFor(() => expect(result.current.a?.get('HOOD')).toBe('CLOSED'));
  expect(client.getQueryState(flagsKey)?.isInvalidated).toBe(true);
});

it('drops the state after a failed refetch, until the unit sends a status message', async () => {
  const { result } = await renderStates();
  mockReadStatuses.mockRejectedValueOnce(new Error('No response'));
  await act(() => client.refetchQueries({ queryKey: getTelematicsStateQueryKey('a') }));
  await waitFor(() => expect(result.current.a?.size).toBe(0));
  await push('1', 'status', [{ code: 'HOOD', value: 'OPEN' }]);
  await waitFor(() => expect(result.current.a?.get('HOOD')).toBe('OPEN'));
});

it('clears states and listeners at sign-out', async () => {
  const { result, rerender } = await renderStates();
  await push('1', 'event', { code: 'CRASH', alarm: true });
  mockAuth.isAuth = false;
  rerender({});
  expect([result.current, socket.listeners('SO:1')]).toEqual([{}, []]);
});
