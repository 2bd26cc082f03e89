/*
 * Sends pinches, pans and double taps to the zoomable view and reads the resulting transform from
 * its animated style. The helpers each wait for the animations to finish, and for the React state
 * that enables panning, so that gestures can follow one another.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { getAnimatedStyle } from 'react-native-reanimated';

import { ZoomImage, type ZoomImageProps } from './ZoomImage';

/**
 * Longer than the 300 ms that `withTiming` takes by default.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(500));

const show = async (props: ZoomImageProps = {}) => {
  render(<ZoomImage testID="PICTURE" {...props} />);
  // The shifts are computed from this size; its centre is at 200, 100, the default focal point of
  // `pinch`.
  fireEvent(screen.getByTestId('PICTURE'), 'layout', {
    nativeEvent: { layout: { width: 400, height: 200 } },
  });
  await wait();
};

/** Two fingers around one point. `scales` are relative to the start of the gesture. */
const pinch = async (scales: number[], focalX = 200, pointers = 2) => {
  const common = { numberOfPointers: pointers, focalX, focalY: 100 };
  fireGestureHandler(getByGestureTestId('ZOOM_PINCH'), [
    { state: State.BEGAN, ...common, scale: 1 },
    { state: State.ACTIVE, ...common, scale: 1 },
    ...scales.map((scale) => ({ ...common, scale })),
    { state: State.END, ...common, scale: scales.at(-1) ?? 1 },
  ]);
  await wait();
};
const pan = async (translationX: number) => {
  fireGestureHandler(getByGestureTestId('ZOOM_PAN'), [
    { state: State.BEGAN, translationX: 0, translationY: 0 },
    { state: State.ACTIVE, translationX: 0, translationY: 0 },
    { translationX, translationY: 0 },
    { state: State.END, translationX, translationY: 0 },
  ]);
  await wait();
};
const doubleTap = async (x: number) => {
  fireGestureHandler(getByGestureTestId('ZOOM_DOUBLE_TAP'), [
    { state: State.BEGAN, x, y: 100 },
    { state: State.ACTIVE, x, y: 100 },
    { state: State.END, x, y: 100 },
  ]);
  await wait();
};

/**
 * The indexes follow the order in `zoomStyle`: translateX, translateY, scale.
 */
const look = () => {
  const { transform } = getAnimatedStyle(screen.getByTestId('PICTURE')) as {
    transform: [{ translateX: number }, unknown, { scale: number }];
  };
  return { x: transform[0].translateX, scale: transform[2].scale };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// In the first row the fingers are 100 right of the centre, so growing by 1 shifts the picture by
// -100. Scales outside 1 to 8 are skipped rather than clamped, which is why 8.2 leaves 7.9 in
// place. A pinch that ends at 1.09 is below the settling scale and returns to 1, while 1.1 is just
// enough to stay.
it.each([
  ['keeps the point under the fingers', [1, 2], 300, { scale: 2, x: -100 }],
  ['stops at the last scale within the limit', [1, 7.9, 8.2], 200, { scale: 7.9, x: 0 }],
  ['does not shrink', [0.9, 0.5], 300, { scale: 1, x: 0 }],
  ['falls back when let go too early', [1, 1.09], 300, { scale: 1, x: 0 }],
  ['stays when let go in time', [1, 1.1], 200, { scale: 1.1, x: 0 }],
])('a pinch %s', async (_, scales, focalX, expected) => {
  await show();
  await pinch(scales, focalX);
  expect(look().scale).toBeCloseTo(expected.scale);
  expect(look().x).toBeCloseTo(expected.x);
});

it('moves the enlarged picture no further than its edges', async () => {
  await show();
  // Panning is disabled at the original size, so nothing moves.
  await pan(50);
  expect(look()).toEqual({ scale: 1, x: 0 });
  // The tap is 190 right of the centre, and at scale 4 bringing it to the centre takes -190 * 4 =
  // -760. That lies beyond the edge, since a width of 1600 in a frame of 400 leaves only 600 on
  // either side.
  await doubleTap(390);
  expect(look()).toEqual({ scale: 4, x: -760 });
  // -770 is limited to -600, and the next pan starts from there: -600 + 250 = -350.
  await pan(-10);
  expect(look().x).toBe(-600);
  await pan(250);
  expect(look().x).toBe(-350);
});

it('calls `onZoomBegin` and `onZoomEnd` once each', async () => {
  const calls: string[] = [];
  await show({ onZoomBegin: () => calls.push('begin'), onZoomEnd: () => calls.push('end') });
  // Several steps above 1 still count as one beginning.
  await pinch([1, 1.5, 2, 3]);
  expect(calls).toEqual(['begin']);
  // On an enlarged picture a double tap zooms out, wherever it lands.
  await doubleTap(100);
  expect(calls).toEqual(['begin', 'end']);
  expect(look()).toEqual({ scale: 1, x: 0 });
});
