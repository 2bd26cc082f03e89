import { fireEvent, render, screen } from '@testing-library/react-native';

import { TypographicButton } from './TypographicButton';

it.each([
  { state: {}, presses: 1 },
  { state: { isDisabled: true }, presses: 0 },
  { state: { isLoading: true }, presses: 0 },
])('$state: $presses presses', ({ state, presses }) => {
  const onClick = jest.fn();
  render(
    <TypographicButton {...state} onClick={onClick}>
      Save
    </TypographicButton>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onClick).toHaveBeenCalledTimes(presses);
});
