import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';

import { ZavozTelematicsSafePressCoverageProvider } from './safePressCoverage';
import { ZavozTelematicsControlButton } from './ZavozTelematicsControlButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function press(milliseconds: number) {
  const button = screen.getByRole('button');
  fireEvent(button, 'pressIn');
  act(() => jest.advanceTimersByTime(milliseconds));
  fireEvent(button, 'pressOut');
  fireEvent.press(button);
  act(() => jest.advanceTimersByTime(500));
}

it.each([
  [false, [0], 1],
  [true, [1400], 0],
  [true, [1400, 1400], 0],
  [true, [1600], 1],
  [true, [1600, 0], 1],
])('with a safe press %s, presses of %j ms act %d times', (enableSafePress, presses, times) => {
  const onPress = jest.fn();
  render(
    <ZavozTelematicsSafePressCoverageProvider scrollOffset={makeMutable(0)}>
      <ZavozTelematicsControlButton title="Check" enableSafePress={enableSafePress} onPress={onPress} />
    </ZavozTelematicsSafePressCoverageProvider>,
  );
  presses.forEach(press);
  expect(onPress).toHaveBeenCalledTimes(times);
});
