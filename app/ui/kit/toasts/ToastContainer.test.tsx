import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';

import { playHaptic } from '@/platform/haptics';
import { enterOverlayDoor } from '@/platform/overlayDoor';
import { aLogger } from '@/services/logger/aLogger';
import { queryClient } from '@/services/query/queryClient';

import { ToastContainer } from './ToastContainer';
import { ToastProvider } from './ToastProvider';
import { NotificationActionId, type ToastDispatchAction, ToastType } from './toastTypes';
import { useToastAllowance } from './useToastAllowance';
import { useToastsDispatch } from './useToastsDispatch';

jest.mock('@/platform/haptics', () => ({ playHaptic: jest.fn() }));

const useQueue = () => ({ dispatch: useToastsDispatch(), allow: useToastAllowance().setAreToastsAllowed });
let queue: ReturnType<typeof useQueue>;

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const raise = (action: ToastDispatchAction) => act(() => queue.dispatch(action));

beforeEach(() => {
  jest.useFakeTimers();
  const { result } = renderHook(useQueue, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <ToastProvider>
          {children}
          <ToastContainer />
        </ToastProvider>
      </QueryClientProvider>
    ),
  });
  queue = result.current;
});
afterEach(() => jest.useRealTimers());

const timed = { type: ToastType.Info, isAutoDismissible: true, autoDismissTimeout: 1000 };

it('gives a replaced or patched toast its whole time anew', () => {
  raise({ actionType: 'distinct-id-push', id: 'a', message: 'first', ...timed });
  wait(900);
  raise({ actionType: 'distinct-id-push', id: 'a', message: 'second', ...timed });
  wait(900);
  raise({ actionType: 'patch-by-id', id: 'a', message: 'third' });
  wait(900);
  expect(screen.getByText('third')).toBeTruthy();
  wait(100);
  expect(screen.queryByText('third')).toBeNull();

  raise({ actionType: 'distinct-id-push', id: 'a', message: 'result', ...timed });
  raise({ actionType: 'patch-by-id', id: 'a', isAutoDismissible: false });
  wait(5000);
  expect(screen.getByText('result')).toBeTruthy();
});

it('loses no other toast to one that cannot be drawn', () => {
  jest.spyOn(aLogger, 'error').mockReturnValueOnce(undefined);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  raise({ actionType: 'push', message: 'sound', ...timed });
  raise({ actionType: 'push', message: {} as string, ...timed });
  expect(screen.getByText('sound')).toBeTruthy();
});

it('keeps toasts that come while none are allowed for later', () => {
  act(() => queue.allow(false));
  raise({ actionType: 'push', message: 'late', ...timed });
  wait(5000);
  expect(screen.queryByText('late')).toBeNull();
  act(() => queue.allow(true));
  expect(screen.getByText('late')).toBeTruthy();
  wait(1000);
  expect(screen.queryByText('late')).toBeNull();
});

it('keeps a toast that comes behind a window until it has been seen without it', () => {
  const leave = enterOverlayDoor({ isWindow: true, dismiss: jest.fn() });
  raise({ actionType: 'push', message: 'alarm', ...timed });
  wait(60_000);
  act(leave);
  wait(900);
  expect(screen.getByText('alarm')).toBeTruthy();
  wait(100);
  expect(screen.queryByText('alarm')).toBeNull();
});

it('shows three at once, the newest whole; the others wait, and each error is felt once', () => {
  const actions = { actionText: 'Open', autoDismissTimeout: 60_000 };
  for (const message of ['1', '2', '3', '4']) {
    raise({ actionType: 'push', ...timed, ...actions, type: ToastType.Error, message });
  }
  expect(screen.getAllByTestId('message').map(({ props }) => props.children)).toEqual(['2', '3', '4']);
  expect(screen.getAllByText('Open')).toHaveLength(1);
  expect(playHaptic).toHaveBeenCalledTimes(4);

  wait(60_000);
  expect(screen.getByText('1')).toBeTruthy();
  expect(playHaptic).toHaveBeenCalledTimes(4);
});

it('shrinks one that stays to a line, which a press makes whole again', () => {
  raise({ actionType: 'push', type: ToastType.Warning, message: 'Download failed', actionText: 'Open' });
  wait(5000);
  expect(screen.queryByText('Open')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Download failed' }));
  expect(screen.getByText('Open')).toBeTruthy();
});

it('closes on its action, whose failure is only logged', async () => {
  const warn = jest.spyOn(aLogger, 'warn').mockImplementation();
  const cause = new Error('offline');
  raise({
    actionType: 'push',
    type: ToastType.Warning,
    message: 'Download failed',
    actionText: 'Open',
    toastAction: {
      type: NotificationActionId.CustomCallback,
      payload: { callback: () => Promise.reject(cause) },
    },
  });
  fireEvent.press(screen.getByText('Open'));
  await act(async () => undefined);
  expect(screen.queryByText('Download failed')).toBeNull();
  expect(warn).toHaveBeenCalledWith(expect.objectContaining({ cause }));
});
