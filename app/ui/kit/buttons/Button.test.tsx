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
])('loading $isLoading, disabled $disabled: $presses presses', ({ presses, ...props }) => {
  const onPress = jest.fn();
  render(<ButtonWithText text="Save" onPress={onPress} {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

it('shows a colour of its own at rest only', () => {
  const button = <ButtonWithText text="Save" defaultBackgroundColor="#010203" />;
  const { rerender } = render(button);
  expect(getBackground()).toBe('#010203');

  fireEvent(screen.getByRole('button'), 'pressIn');
  expect(getBackground()).toBe('#27A6C6');

  // Disabled while held: the end of the press never comes.
  rerender(<ButtonWithText text="Save" defaultBackgroundColor="#010203" disabled />);
  expect(getBackground()).toBe('#242935');
  rerender(button);
  expect(getBackground()).toBe('#010203');
});

it('widens the tap zone of a small button to the size of a finger', () => {
  render(<IconButton accessibilityLabel="Back" sizeVariant={ButtonIconSizeEnum.Small} />);
  const { hitSlop, style } = screen.getByRole('button').props;
  expect(hitSlop.top + StyleSheet.flatten(style).height + hitSlop.bottom).toBeGreaterThanOrEqual(40);
});
