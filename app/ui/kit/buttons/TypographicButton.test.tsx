/*
 * Checks that `TypographicButton` runs `onClick` only when it is neither disabled nor loading,
 * including when it becomes disabled during a press.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import { TypographicButton } from './TypographicButton';

// The loading button is still found as "Save", because its label comes from the children and not
// from the visible spinner.
it.each([
  { state: {}, presses: 1 },
  { state: { isDisabled: true }, presses: 0 },
  { state: { isLoading: true }, presses: 0 },
])('$state: $presses taps', ({ state, presses }) => {
  const onClick = jest.fn();
  render(
    <TypographicButton {...state} onClick={onClick}>
      Save
    </TypographicButton>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onClick).toHaveBeenCalledTimes(presses);
});

it('ignores a tap when it is disabled while held', async () => {
  jest.useFakeTimers();
  const onClick = jest.fn();
  render(<TypographicButton onClick={onClick} />);
  // The button changes at 100 ms of a 300 ms hold, so the press starts enabled and ends disabled.
  setTimeout(() => screen.rerender(<TypographicButton isDisabled onClick={onClick} />), 100);
  await userEvent.longPress(screen.getByRole('button'), { duration: 300 });
  expect(onClick).not.toHaveBeenCalled();
  jest.useRealTimers();
});
