import { fireEvent, render, screen } from '@testing-library/react-native';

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
const touch = (...events: string[]) =>
  events.forEach((event) => fireEvent(screen.getByRole('button'), event));

beforeEach(() => onSafePress.mockClear());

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
