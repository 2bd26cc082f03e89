import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { userLeftListeners } from '@/services/auth/sessionListeners';
import { changeSession } from '@/services/auth/tokens/session';
import { UnconfirmedRequestError } from '@/services/errors/UnconfirmedRequestError';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { storage } from '@/services/storage/storage';
import { wait } from '@/services/utils/wait';
import { queueDialog } from '@/ui/kit/actionModal/queueDialog';
import { publishActionModal } from '@/ui/kit/actionModal/showActionModalGlobal';
import { ToastsDispatchContext } from '@/ui/kit/toasts/useToastsDispatch';

import { useSend } from './useSend';

const { alerts, common, connection } = localizedStrings;
const showToast = jest.fn();
const showDialog = jest.fn(async () => ({ ok: false }));
const book = jest.fn(async () => 'booked');
const onSuccess = jest.fn();
const onFailure = jest.fn();
const noResponse = new UnconfirmedRequestError(undefined);
/** Longer than the pause between two dialogs. */
const LONG_ENOUGH_MS = 400;

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={new QueryClient()}>
    <ToastsDispatchContext value={showToast}>{children}</ToastsDispatchContext>
  </QueryClientProvider>
);

/** Sends from a new screen, which closes at once. */
async function sendFromNewScreen(car: number, hasWay = true) {
  const useBooking = () =>
    useSend((_car: number) => book(), {
      once: {
        getKey: (of) => `visit ${of}`,
        getWay: hasWay ? (of) => ({ title: `Visit of car ${of}`, hyperText: '+7' }) : undefined,
      },
      onSuccess,
      refreshes: [['visits']],
      // Must not be called: the screen's own text would say that nothing was sent.
      onFailure,
    });
  const { result, unmount } = renderHook(useBooking, { wrapper });
  await act(() => Promise.race([result.current.send(car), wait(LONG_ENOUGH_MS)]));
  unmount();
}

/** The listeners run asynchronously. */
function signOut() {
  userLeftListeners.notify();
  return act(() => wait(0));
}

beforeEach(async () => {
  jest.clearAllMocks();
  publishActionModal(showDialog);
  await signOut();
});

it('asks before repeating an unconfirmed request, and sends nothing on "Close"', async () => {
  book.mockRejectedValueOnce(noResponse);
  await sendFromNewScreen(1);
  const notice = {
    title: expect.stringMatching(/^Visit of car 1, \d\d:\d\d$/),
    text: connection.unconfirmed,
    hyperText: '+7',
  };
  expect(showDialog).toHaveBeenLastCalledWith(
    expect.objectContaining({ ...notice, buttonText: common.close }),
  );

  await sendFromNewScreen(2);
  expect([book.mock.calls.length, showDialog.mock.calls.length]).toEqual([2, 1]);

  await sendFromNewScreen(1);
  const question = { ...notice, buttonText: connection.sendAgain, cancelText: common.close };
  expect(showDialog).toHaveBeenLastCalledWith(expect.objectContaining(question));
  expect(book).toHaveBeenCalledTimes(2);

  showDialog.mockResolvedValueOnce({ ok: true });
  await sendFromNewScreen(1);
  await sendFromNewScreen(1);
  expect([book.mock.calls.length, showDialog.mock.calls.length]).toEqual([4, 3]);
  expect(onSuccess).toHaveBeenCalledTimes(3);
  expect(showToast).not.toHaveBeenCalled();
});

it.each([
  ['the response to', () => book],
  ['the refetch after', () => jest.spyOn(QueryClient.prototype, 'invalidateQueries')],
])('refuses a request while another screen waits for %s one with the same key', async (_, getStep) => {
  let respond = () => {};
  getStep().mockReturnValueOnce(new Promise<never>((resolve) => (respond = resolve as () => void)));
  await sendFromNewScreen(1);
  await sendFromNewScreen(1);
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ message: alerts.serviceRequest.onTheWayText }),
  );
  expect([book.mock.calls.length, onFailure.mock.calls.length]).toEqual([1, 0]);
  await act(async () => respond());
  await sendFromNewScreen(1);
  expect(onSuccess).toHaveBeenCalledTimes(2);
});

it('asks neither the next user nor, without `getWay`, before a harmless duplicate', async () => {
  book.mockRejectedValueOnce(noResponse).mockRejectedValueOnce(noResponse);
  await sendFromNewScreen(1);
  await signOut();
  await sendFromNewScreen(1, false);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ message: connection.unconfirmed }));
  await sendFromNewScreen(1, false);
  expect([book.mock.calls.length, showDialog.mock.calls.length]).toEqual([3, 1]);
  expect(onFailure).not.toHaveBeenCalled();
});

it('shows no result after a sign-out that was still waiting for the notice to be closed', async () => {
  storage.setTokens('access', 'refresh');
  let close = () => {};
  showDialog.mockReturnValueOnce(new Promise((resolve) => (close = () => resolve({ ok: false }))));
  book.mockRejectedValueOnce(noResponse);
  await sendFromNewScreen(1);
  const next = queueDialog({ title: 'The next result' });
  changeSession();
  close();
  expect(await next).toEqual({ ok: false });
  expect(showDialog).toHaveBeenCalledTimes(1);
});
