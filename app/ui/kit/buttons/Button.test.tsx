import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { ButtonIconSizeEnum } from './buttonLayoutStyles';
import { ButtonWithText } from './ButtonWithText';
import { IconButton } from './IconButton';

const getBackground = () =>
  (StyleSheet.flatten(screen.getByRole('button').props.style) as { backgroundColor: string }).backgroundColor;

it.each([
  { isLoading: false, disabled: false, presses: 1 },
  { isLoading: true, disabled: false, presses: 1 },
  { isLoading: true, disabled: true, presses: 0 },
])('loading $isLoading, disabled $disabled: $presses taps', ({ presses, ...props }) => {
  const onPress = jest.fn();
  render(<ButtonWithText text="Save" onPress={onPress} {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

it('uses `defaultBackgroundColor` only while not pressed', () => {
  const button = <ButtonWithText text="Save" defaultBackgroundColor="#010203" />;
  const { rerender } = render(button);
  expect(getBackground()).toBe('#010203');

  fireEvent(screen.getByRole('button'), 'pressIn');
  expect(getBackground()).toBe('#27A6C6');

  // Disabled while held, so `onPressOut` is never called.
  rerender(<ButtonWithText text="Save" defaultBackgroundColor="#010203" disabled />);
  expect(getBackground()).toBe('#242935');
  rerender(button);
  expect(getBackground()).toBe('#010203');
});

it('enlarges the tap area of a small button to the minimum for a finger', () => {
  render(<IconButton accessibilityLabel="Back" sizeVariant={ButtonIconSizeEnum.Small} />);
  const { hitSlop, style } = screen.getByRole('button').props;
  expect(hitSlop.top + StyleSheet.flatten(style).height + hitSlop.bottom).toBeGreaterThanOrEqual(40);
});
