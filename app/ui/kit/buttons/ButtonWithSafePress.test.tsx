import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import { ButtonWithSafePress } from './ButtonWithSafePress';

const onSafePress = jest.fn();
const button = (disabled = false) => (
  <ButtonWithSafePress
    accessibilityLabel="Start"
    layoutStyle={{ width: 300, height: 56 }}
    disabled={disabled}
    onSafePress={onSafePress}
  />
);
const send = (nativeEvent: object, ...events: string[]) =>
  events.forEach((event) => fireEvent(screen.getByRole('button'), event, { nativeEvent }));
const touch = (...events: string[]) => send({}, ...events);

beforeEach(() => {
  jest.useFakeTimers();
  onSafePress.mockClear();
});
afterEach(() => jest.useRealTimers());

it('acts once, when it is let go after the whole hold', () => {
  render(button());
  touch('pressIn', 'pressOut');
  expect(onSafePress).not.toHaveBeenCalled();
  touch('pressIn', 'longPress');
  expect(onSafePress).not.toHaveBeenCalled();
  touch('pressOut');
  expect(onSafePress).toHaveBeenCalledTimes(1);
});

it('forgets a hold that was cut off by disabling', () => {
  const { rerender } = render(button());
  touch('pressIn', 'longPress');
  rerender(button(true));
  rerender(button());
  touch('pressIn', 'pressOut');
  expect(onSafePress).not.toHaveBeenCalled();
});

it.each([
  { disabledAt: 500, commands: 0 },
  { disabledAt: 1200, commands: 0 },
  { disabledAt: 2000, commands: 1 },
])('held for 1500 ms, disabled at $disabledAt: $commands commands', async ({ disabledAt, commands }) => {
  render(button());
  setTimeout(() => screen.rerender(button(true)), disabledAt);
  await userEvent.longPress(screen.getByRole('button'), { duration: 1500 });
  expect(onSafePress).toHaveBeenCalledTimes(commands);
});

it.each([
  { time: 999, end: ['pressOut'], commands: 0 },
  { time: 1000, end: ['pressOut'], commands: 1 },
  { time: 1000, end: ['blur', 'pressOut'], commands: 0 },
])('a key held for $time ms, then $end: $commands commands', ({ time, end, commands }) => {
  render(button());
  send({ key: 'Enter' }, 'pressIn');
  act(() => jest.advanceTimersByTime(time));
  send({ key: 'Enter' }, ...end);
  expect(onSafePress).toHaveBeenCalledTimes(commands);
});
