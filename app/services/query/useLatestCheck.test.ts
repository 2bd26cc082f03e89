import { act, renderHook } from '@testing-library/react-native';

import { useLatestCheck } from './useLatestCheck';

function setUp() {
  const requests: { text: string; respond: (value: string) => void; fail: (failure: Error) => void }[] = [];
  const onOutcome = jest.fn();
  const check = (text: string) =>
    new Promise<string>((respond, fail) => requests.push({ text, respond, fail }));
  return { requests, onOutcome, ...renderHook(() => useLatestCheck(check, { onOutcome })) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the next keystroke discards a result, even if the text is the same again', async () => {
  const { requests, onOutcome, result } = setUp();
  act(() => void result.current.checkNow('A'));
  act(() => result.current.checkDebounced('AB'));
  act(() => result.current.checkDebounced('A'));
  await act(async () => requests[0]?.respond('old'));
  expect(result.current.getState('A')).toEqual({ status: 'checking' });

  act(() => jest.runOnlyPendingTimers());
  await act(async () => requests[1]?.respond('new'));
  expect(requests.map(({ text }) => text)).toEqual(['A', 'A']);
  expect(onOutcome.mock.calls).toEqual([[{ status: 'checked', result: 'new' }, 'A']]);
  expect(result.current.getState('AB')).toBeUndefined();
});

test('a button checks a text that was just typed, repeats a failed check, and reuses a finished one', async () => {
  const { requests, result } = setUp();
  const tap = () => act(() => void result.current.getOutcome('CODE'));
  act(() => result.current.checkDebounced('CODE'));
  tap();
  tap();
  act(() => jest.runOnlyPendingTimers());
  expect(requests).toHaveLength(1);

  await act(async () => requests[0]?.fail(new Error('No network')));
  expect(result.current.getState('CODE')?.status).toBe('failed');
  tap();
  await act(async () => requests[1]?.respond('valid'));
  expect(await result.current.getOutcome('CODE')).toEqual({ status: 'checked', result: 'valid' });
  expect(requests).toHaveLength(2);
});

test.each(['discard', 'unmount'])('reports nothing after %s', async (end) => {
  const { requests, onOutcome, result, unmount } = setUp();
  act(() => void result.current.checkNow('A'));
  if (end === 'discard') act(() => result.current.discard());
  else unmount();
  await act(async () => requests[0]?.respond('late'));
  expect(onOutcome).not.toHaveBeenCalled();
});
