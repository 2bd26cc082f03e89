/*
 * Drives the viewer through opening, dragging and closing with fake timers, while a shared value
 * plays the part of its owner. `show` opens the viewer and returns the mocks together with `open`,
 * so that a test can open the same instance again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { makeMutable } from 'react-native-reanimated';

import { FullImageView } from './FullImageView';

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));

/**
 * The third event has no state: it is a move within the active gesture, and the last one lets go
 * at the same distance.
 */
const drag = (translationY: number) =>
  fireGestureHandler(getByGestureTestId('VIEWER_DRAG'), [
    { state: State.BEGAN, translationY: 0 },
    { state: State.ACTIVE, translationY: 0 },
    { translationY },
    { state: State.END, translationY },
  ]);

const show = async () => {
  const isVisible = makeMutable(false);
  // The viewer only asks to be closed; it goes away because the owner then sets `isVisible` to
  // false.
  const onClose = jest.fn(() => isVisible.set(false));
  const onModalHide = jest.fn();
  render(
    <FullImageView isVisible={isVisible} onClose={onClose} onModalHide={onModalHide}>
      <View testID="PICTURE" />
    </FullImageView>,
  );
  expect(screen.queryByTestId('PICTURE')).toBeNull();
  const open = async () => {
    isVisible.set(true);
    await wait();
    // Tests have no real layout, so the height is supplied here. The event climbs from the picture
    // to the `onLayout` of the content around it. At a height of 800, a drag of 199 leaves the
    // viewer open and one of 200 closes it.
    fireEvent(screen.getByTestId('PICTURE'), 'layout', { nativeEvent: { layout: { height: 800 } } });
  };
  await open();
  return { isVisible, onClose, onModalHide, open };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('stays open after a short drag', async () => {
  const { onClose } = await show();
  drag(199);
  await wait();
  expect(onClose).not.toHaveBeenCalled();
  expect(screen.getByTestId('PICTURE')).toBeTruthy();
});

it.each([
  ['a long drag', () => drag(200)],
  ['its button', () => fireEvent.press(screen.getByRole('button', { name: 'Close' }))],
])('%s closes it and calls `onModalHide` once', async (_, close) => {
  const { onModalHide, open } = await show();
  // The second round proves that the viewer can be opened again and that each closing adds exactly
  // one call.
  for (const times of [1, 2]) {
    close();
    await wait();
    expect(onModalHide).toHaveBeenCalledTimes(times);
    expect(screen.queryByTestId('PICTURE')).toBeNull();
    await open();
  }
});

it('closes when `isVisible` becomes false', async () => {
  const { isVisible, onClose, onModalHide } = await show();
  isVisible.set(false);
  await wait();
  expect(onModalHide).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();
});
