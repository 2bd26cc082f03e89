import { useState } from 'react';
import { type LayoutRectangle, Platform } from 'react-native';
import { type ComposedGesture, Gesture, type GestureType } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  measure,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type Animated from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { getFocalShift, getPanShift, getTapShift } from './zoomGeometry';

/** When a pinch ends below this scale, the view returns to its original size. */
const SETTLED_SCALE = 1.1;

/**
 * Less than the viewer's drag gesture needs to start. Otherwise slowly moving an enlarged picture would close the
 * viewer.
 */
const PAN_DISTANCE = 8;

const isBrowser = Platform.OS === 'web';

export interface ZoomOptions {
  minimumZoomScale?: number;
  /** A double tap zooms to half of this. */
  maximumZoomScale?: number;
  /** Called when the view becomes larger than its original size. */
  onZoomBegin?: () => void;
  /** Called when the view has its original size again. */
  onZoomEnd?: () => void;
  /** A gesture that may run at the same time as those of the view. */
  simultaneousGesture?: GestureType | ComposedGesture;
}

/** Pinch, pan and double tap for one view; runs on the UI thread. */
export function useZoomGesture({
  minimumZoomScale = 1,
  maximumZoomScale = 8,
  onZoomBegin,
  onZoomEnd,
  simultaneousGesture,
}: ZoomOptions) {
  // Disabled at the original size, so that the surrounding gestures get the drags.
  const [isPanEnabled, setIsPanEnabled] = useState(false);
  const view = useAnimatedRef<Animated.View>();
  const size = useSharedValue({ width: 0, height: 0 });

  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const isZoomed = useSharedValue(false);
  const isPinching = useSharedValue(false);

  const scaleBeforePinch = useSharedValue(1);
  /** The point of the view between the fingers, and the view's transform when the fingers touched it. */
  const grip = useSharedValue({ focus: { x: 0, y: 0 }, scale: 1, x: 0, y: 0 });
  /** The same as `isPanEnabled`, but available on the UI thread without a delay. */
  const canPan = useSharedValue(false);
  /**
   * `panStart` is the view's position when the pan started to move it, `panBefore` the finger's distance until then.
   */
  const panStart = useSharedValue({ x: 0, y: 0 });
  const panBefore = useSharedValue({ x: 0, y: 0 });

  const stopAnimations = () => {
    'worklet';
    cancelAnimation(x);
    cancelAnimation(y);
    cancelAnimation(scale);
  };
  const allowPan = (isAllowed: boolean) => {
    'worklet';
    canPan.set(isAllowed);
    scheduleOnRN(setIsPanEnabled, isAllowed);
  };
  const zoomTo = (nextScale: number, nextX: number, nextY: number) => {
    'worklet';
    scale.set(withTiming(nextScale));
    x.set(withTiming(nextX));
    y.set(withTiming(nextY));
    allowPan(nextScale !== 1);
  };
  const releaseGrip = () => {
    'worklet';
    isPinching.set(false);
    panStart.set({ x: x.get(), y: y.get() });
  };

  const pinch = Gesture.Pinch()
    .withTestId('ZOOM_PINCH')
    .onStart(() => {
      stopAnimations();
      scaleBeforePinch.set(scale.get());
    })
    .onUpdate((event) => {
      if (event.numberOfPointers === 1 && isPinching.get()) releaseGrip();
      if (event.numberOfPointers !== 2) return;
      const nextScale = scaleBeforePinch.get() * event.scale;
      if (nextScale < minimumZoomScale || nextScale > maximumZoomScale) return;
      if (!isPinching.get()) {
        let focus = { x: event.focalX, y: event.focalY };
        // In the browser, the focal point is relative to the page; on the phone, to the view.
        const place = isBrowser ? measure(view) : null;
        if (place) {
          focus = { x: (focus.x - place.pageX) / scale.get(), y: (focus.y - place.pageY) / scale.get() };
        }
        grip.set({ focus, scale: nextScale, x: x.get(), y: y.get() });
        isPinching.set(true);
      }
      const { focus, scale: gripScale, x: gripX, y: gripY } = grip.get();
      scale.set(nextScale);
      x.set(gripX + getFocalShift(focus.x, size.get().width, nextScale - gripScale));
      y.set(gripY + getFocalShift(focus.y, size.get().height, nextScale - gripScale));
    })
    .onEnd(() => {
      releaseGrip();
      if (scale.get() < SETTLED_SCALE) zoomTo(1, 0, 0);
      else allowPan(true);
    });

  const pan = Gesture.Pan()
    .withTestId('ZOOM_PAN')
    .enabled(isPanEnabled)
    .minDistance(PAN_DISTANCE)
    .onStart(({ translationX, translationY }) => {
      if (isPinching.get() || !canPan.get()) return;
      stopAnimations();
      panStart.set({ x: x.get(), y: y.get() });
      panBefore.set({ x: translationX, y: translationY });
    })
    .onUpdate(({ translationX, translationY }) => {
      if (isPinching.get() || !canPan.get()) {
        panBefore.set({ x: translationX, y: translationY });
        return;
      }
      const [start, before] = [panStart.get(), panBefore.get()];
      x.set(getPanShift(start.x + translationX - before.x, size.get().width, scale.get()));
      y.set(getPanShift(start.y + translationY - before.y, size.get().height, scale.get()));
    });

  const doubleTap = Gesture.Tap()
    .withTestId('ZOOM_DOUBLE_TAP')
    .numberOfTaps(2)
    .onStart((event) => {
      if (scale.get() !== 1) {
        zoomTo(1, 0, 0);
        return;
      }
      const target = maximumZoomScale / 2;
      zoomTo(
        target,
        getTapShift(event.x, size.get().width, target),
        getTapShift(event.y, size.get().height, target),
      );
    });

  useAnimatedReaction(
    () => scale.get(),
    (current) => {
      if (current > 1 && !isZoomed.get()) {
        isZoomed.set(true);
        if (onZoomBegin) scheduleOnRN(onZoomBegin);
      } else if (current === 1 && isZoomed.get()) {
        isZoomed.set(false);
        if (onZoomEnd) scheduleOnRN(onZoomEnd);
      }
    },
    [onZoomBegin, onZoomEnd],
  );

  const zoomStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  const together = simultaneousGesture ? [pan, pinch, simultaneousGesture] : [pan, pinch];
  return {
    view,
    gesture: Gesture.Race(doubleTap, Gesture.Simultaneous(...together)),
    zoomStyle,
    setSize: ({ width, height }: LayoutRectangle) => size.set({ width, height }),
  };
}
