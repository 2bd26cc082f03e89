import { useEffect, useMemo } from 'react';
import type { View } from 'react-native';
import { Gesture, type TouchData } from 'react-native-gesture-handler';
import { measure, useAnimatedRef, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';

import { type Point, useCommunityImageZoom, type ZoomImageInfo } from './useCommunityImageZoom';

/** Centre of two touches in window coordinates, and the distance between them. */
type Grip = Point & { span: number };

function getGrip([a, b]: TouchData[]): Grip | undefined {
  'worklet';
  if (!a || !b) return undefined;
  const span = Math.hypot(a.absoluteX - b.absoluteX, a.absoluteY - b.absoluteY);
  return { x: (a.absoluteX + b.absoluteX) / 2, y: (a.absoluteY + b.absoluteY) / 2, span: Math.max(span, 1) };
}

/**
 * Pinch to zoom: the photo follows both fingers and returns when they are lifted. Uses `Gesture.Manual`, because
 * `Gesture.Pinch` activates only after some movement, when the list is already scrolling.
 */
export function useLiftGesture({ uri, resizeMode }: Pick<ZoomImageInfo, 'uri' | 'resizeMode'>) {
  const zoom = useCommunityImageZoom();
  const frame = useAnimatedRef<View>();
  const firstGrip = useSharedValue<Grip | undefined>(undefined);

  const { gesture, putBack } = useMemo(() => {
    const { setZoomImageInfo, layer, pageX, pageY, deltaX, deltaY, scale, origin, backdrop, imageOpacity } =
      zoom;

    const lift = (grip: Grip) => {
      'worklet';
      const [place, room] = [measure(frame), measure(layer)];
      if (!place || !room) return;
      firstGrip.set(grip);
      pageX.set(place.pageX - room.pageX);
      pageY.set(place.pageY - room.pageY);
      deltaX.set(0);
      deltaY.set(0);
      scale.set(1);
      origin.set({ x: grip.x - place.pageX - place.width / 2, y: grip.y - place.pageY - place.height / 2 });
      scheduleOnRN(setZoomImageInfo, {
        uri,
        resizeMode,
        containerWidth: place.width,
        containerHeight: place.height,
      });
      imageOpacity.set(withTiming(1, { duration: 50 }));
      backdrop.set(withTiming(1));
    };

    const release = () => {
      'worklet';
      if (!firstGrip.get()) return;
      firstGrip.set(undefined);
      scale.set(withTiming(1));
      deltaX.set(withTiming(0));
      deltaY.set(withTiming(0));
      backdrop.set(
        withTiming(0, undefined, (isFinished) => {
          // Not finished: a new pinch has interrupted the animation.
          if (!isFinished) return;
          imageOpacity.set(0);
          scheduleOnRN(setZoomImageInfo, undefined);
        }),
      );
    };

    const pinch = Gesture.Manual()
      .onTouchesDown(({ numberOfTouches, allTouches }, state) => {
        const grip = numberOfTouches === 2 && !firstGrip.get() && getGrip(allTouches);
        if (!grip) return;
        lift(grip);
        state.activate();
      })
      .onTouchesMove(({ allTouches }) => {
        const [first, grip] = [firstGrip.get(), getGrip(allTouches)];
        if (!first || !grip) return;
        if (grip.span >= first.span) scale.set(grip.span / first.span);
        deltaX.set(grip.x - first.x);
        deltaY.set(grip.y - first.y);
      })
      .onTouchesUp((_, state) => {
        if (firstGrip.get()) state.end();
        else state.fail();
      })
      .onFinalize(release);

    return { gesture: pinch, putBack: release };
  }, [firstGrip, frame, resizeMode, uri, zoom]);

  // Unmounting during a pinch would leave the screen dimmed.
  useEffect(() => () => scheduleOnUI(putBack), [putBack]);

  return { frame, gesture };
}
