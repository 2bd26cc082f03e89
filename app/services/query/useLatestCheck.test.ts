import { act, renderHook } from '@testing-library/react-native';

import { useLatestCheck } from './useLatestCheck';

function setUp() {
  const asked: { text: string; answer: (value: string) => void; fail: (failure: Error) => void }[] = [];
  const onOutcome = jest.fn();
  const check = (text: string) => new Promise<string>((answer, fail) => asked.push({ text, answer, fail }));
  return { asked, onOutcome, ...renderHook(() => useLatestCheck(check, { onOutcome })) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an answer stops counting with the next keystroke, also when the same text comes again', async () => {
  const { asked, onOutcome, result } = setUp();
  act(() => void result.current.ask('A'));
  act(() => result.current.askSoon('AB'));
  act(() => result.current.askSoon('A'));
  await act(async () => asked[0]?.answer('old'));
  expect(result.current.stateOf('A')).toEqual({ status: 'checking' });

  act(() => jest.runOnlyPendingTimers());
  await act(async () => asked[1]?.answer('new'));
  expect(asked.map(({ text }) => text)).toEqual(['A', 'A']);
  expect(onOutcome.mock.calls).toEqual([[{ status: 'answered', answer: 'new' }, 'A']]);
  expect(result.current.stateOf('AB')).toBeUndefined();
});

test('a button asks for a text typed just now, again after a failure, and not once it is answered', async () => {
  const { asked, result } = setUp();
  const press = () => act(() => void result.current.answerTo('CODE'));
  act(() => result.current.askSoon('CODE'));
  press();
  press();
  act(() => jest.runOnlyPendingTimers());
  expect(asked).toHaveLength(1);

  await act(async () => asked[0]?.fail(new Error('No network')));
  expect(result.current.stateOf('CODE')?.status).toBe('failed');
  press();
  await act(async () => asked[1]?.answer('valid'));
  expect(await result.current.answerTo('CODE')).toEqual({ status: 'answered', answer: 'valid' });
  expect(asked).toHaveLength(2);
});

test.each(['forget', 'unmount'])('nothing is heard after %s', async (end) => {
  const { asked, onOutcome, result, unmount } = setUp();
  act(() => void result.current.ask('A'));
  if (end === 'forget') act(() => result.current.forget());
  else unmount();
  await act(async () => asked[0]?.answer('late'));
  expect(onOutcome).not.toHaveBeenCalled();
});
