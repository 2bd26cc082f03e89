/*
 * Tests the toasts through the real provider, banner area and container. Each case raises toasts
 * with the dispatch function, moves fake time forward and then looks at the rendered texts.
 * `beforeEach` mounts a new tree and stores its dispatch function in a variable that the helpers
 * share, so they work only inside a test.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, renderHook, screen, within } from '@testing-library/react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { playHaptic } from '@/platform/haptics';
import { registerOverlay } from '@/platform/overlayRegistry';
import { block, unblock } from '@/platform/uiBlockers';
import { aLogger } from '@/services/logger/aLogger';
import { queryClient } from '@/services/query/queryClient';

import { ScreensAboveBanner } from './ScreensAboveBanner';
import { ToastContainer } from './ToastContainer';
import { ToastProvider } from './ToastProvider';
import { NotificationActionId, type ToastDispatchAction, ToastType } from './toastTypes';
import { useToastsDispatch } from './useToastsDispatch';

jest.mock('@/platform/haptics', () => ({ playHaptic: jest.fn() }));

let dispatch: ReturnType<typeof useToastsDispatch>;

/**
 * Wrapped in `act`, because a timer that ends dispatches an action and so causes a render.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const raise = (action: ToastDispatchAction) => act(() => dispatch(action));

beforeEach(() => {
  // Must come before the tree is mounted, so that the toasts start fake timers and not real ones.
  jest.useFakeTimers();
  const { result } = renderHook(useToastsDispatch, {
    wrapper: ({ children }) => (
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <QueryClientProvider client={queryClient}>
          <ToastProvider>
            <ScreensAboveBanner>{children}</ScreensAboveBanner>
            <ToastContainer />
          </ToastProvider>
        </QueryClientProvider>
      </SafeAreaInsetsContext>
    ),
  });
  dispatch = result.current;
});
afterEach(() => jest.useRealTimers());

const timed = { type: ToastType.Info, isAutoDismissible: true, autoDismissTimeout: 1000 };

it('restarts the timer of a replaced or patched toast', () => {
  raise({ actionType: 'distinct-id-push', id: 'a', message: 'first', ...timed });
  wait(900);
  raise({ actionType: 'distinct-id-push', id: 'a', message: 'second', ...timed });
  // 900 + 900 exceeds the timeout of 1000, so the text survives only if the first timer was
  // cancelled.
  wait(900);
  raise({ actionType: 'patch-by-id', id: 'a', message: 'third' });
  wait(900);
  expect(screen.getByText('third')).toBeTruthy();
  // Completes the 1000 ms that began with the patch, which kept the timeout of the toast.
  wait(100);
  expect(screen.queryByText('third')).toBeNull();

  raise({ actionType: 'distinct-id-push', id: 'a', message: 'result', ...timed });
  // Switches off the running timer as well: the text is still there after five times the timeout.
  raise({ actionType: 'patch-by-id', id: 'a', isAutoDismissible: false });
  wait(5000);
  expect(screen.getByText('result')).toBeTruthy();
});

it('keeps the other toasts when one fails to render', () => {
  jest.spyOn(aLogger, 'error').mockReturnValueOnce(undefined);
  // React also logs an error that a boundary has caught, which would fill the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  raise({ actionType: 'push', message: 'sound', ...timed });
  // An object is not a valid React child, so this message throws while it renders.
  raise({ actionType: 'push', message: {} as string, ...timed });
  expect(screen.getByText('sound')).toBeTruthy();
});

it('delays toasts during the start', () => {
  act(() => block('start'));
  raise({ actionType: 'push', message: 'late', ...timed });
  // Far longer than the timeout, but the timer does not run during the block. The toast gets its
  // full 1000 ms afterwards.
  wait(5000);
  expect(screen.queryByText('late')).toBeNull();
  act(() => unblock('start'));
  expect(screen.getByText('late')).toBeTruthy();
  wait(1000);
  expect(screen.queryByText('late')).toBeNull();
});

it('does not start the timer of a toast behind a window until the window has closed', () => {
  const leave = registerOverlay({ isWindow: true, dismiss: jest.fn() });
  raise({ actionType: 'push', message: 'alarm', ...timed });
  wait(60_000);
  // Unregisters the window, which starts the timer: 900 ms later the toast is still visible, and
  // after 100 more it is gone.
  act(leave);
  wait(900);
  expect(screen.getByText('alarm')).toBeTruthy();
  wait(100);
  expect(screen.queryByText('alarm')).toBeNull();
});

/**
 * Appears in the banner area, where its 60 seconds also pass while it is not visible.
 */
const alarm = { type: ToastType.Warning, isAutoDismissible: true, autoDismissTimeout: 60_000 };
/**
 * Searches the banner area only, so a match proves that the text is not just among the floating
 * toasts.
 */
const getBanner = () => within(screen.getByTestId('BANNER'));

it('shows only the newest banner, and then older ones whose time has not ended', () => {
  raise({ actionType: 'push', ...alarm, message: 'first' });
  wait(30_000);
  raise({ actionType: 'push', ...alarm, message: 'second', actionText: 'Open' });
  raise({ actionType: 'push', type: ToastType.Success, message: 'Placed' });
  expect(getBanner().getByText('Placed')).toBeTruthy();
  expect(screen.queryByText('second')).toBeNull();

  fireEvent.press(getBanner().getByRole('button', { name: 'Close' }));
  expect(getBanner().getByText('Open')).toBeTruthy();
  // At 60 seconds the time of `first` has ended, although it was never on top again, while
  // `second` has 30 seconds left. Closing `second` therefore leaves no message.
  wait(30_000);
  fireEvent.press(getBanner().getByRole('button', { name: 'Close' }));
  expect(screen.queryByTestId('message')).toBeNull();
});

it('gives the room of a banner to the screens while the keyboard is open', () => {
  jest.mocked(useKeyboardState).mockReturnValue(true);
  raise({ actionType: 'push', ...alarm, message: 'alarm' });
  expect(screen.queryByText('alarm')).toBeNull();
  jest.mocked(useKeyboardState).mockReturnValue(false);
  // Changing the mock renders nothing by itself. This toast causes the render that reads the new
  // keyboard state.
  raise({ actionType: 'push', ...timed, message: 'short' });
  expect(getBanner().getByText('alarm')).toBeTruthy();
});

it('does not delay an alarm that arrives during the start', () => {
  act(() => block('start'));
  raise({ actionType: 'push', ...alarm, message: 'alarm' });
  // The whole time of the alarm passes during the block, so there is nothing left to show after
  // it.
  wait(60_000);
  act(() => unblock('start'));
  expect(screen.queryByText('alarm')).toBeNull();
});

it('vibrates once for each error', () => {
  raise({ actionType: 'push', ...timed, type: ToastType.Error, message: '1' });
  raise({ actionType: 'push', type: ToastType.Error, message: '2' });
  raise({ actionType: 'push', ...timed, message: '3' });
  wait(60_000);
  // One call for each of the two errors. Neither the info toast nor the renders caused by later
  // changes add another.
  expect(playHaptic).toHaveBeenCalledTimes(2);
});

it('closes after its action and only logs an error of it', async () => {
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
  // Lets the rejected promise reach its `catch` before the checks.
  await act(async () => undefined);
  expect(screen.queryByText('Download failed')).toBeNull();
  expect(warn).toHaveBeenCalledWith(expect.objectContaining({ cause }));
});
