import { useEffect, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Part of its height by which a layer must be dragged down to close. */
const CLOSING_PART = 0.25;

export interface SlideOptions {
  /** The owner opens and closes the layer by this value. */
  isVisible: SharedValue<boolean>;
  /** The user asks to close; the owner turns `isVisible` off. */
  onClose: () => void;
  /** The layer is out of sight. */
  onGone: () => void;
}

/** A layer that fades in, can be dragged down, and slides out at the bottom. */
export function useSlide({ isVisible, onClose, onGone }: SlideOptions) {
  /** 0 until the layer has been laid out. */
  const height = useSharedValue(0);
  /** How far the layer is below its resting place. */
  const offset = useSharedValue(0);
  const opacity = useSharedValue(0);

  // The slide may have begun many renders before it ends.
  const latest = useRef(onGone);
  useEffect(() => {
    latest.current = onGone;
  });
  const reportGone = () => latest.current();

  useAnimatedReaction(
    () => isVisible.get(),
    (isShown, wasShown) => {
      if (isShown === wasShown) return;
      opacity.set(withTiming(isShown ? 1 : 0));
      if (!isShown) {
        offset.set(
          withTiming(height.get(), undefined, (isFinished) => {
            if (isFinished) scheduleOnRN(reportGone);
          }),
        );
      } else if (height.get() > 0) {
        offset.set(withTiming(0));
      }
    },
    [isVisible],
  );

  // A finger that is still on the layer must not hold it up once it is closing.
  const drag = Gesture.Pan()
    .activeOffsetY(10)
    .onUpdate(({ translationY }) => {
      if (isVisible.get()) offset.set(Math.max(translationY, 0));
    })
    .onEnd((_event, isCompleted) => {
      if (!isVisible.get()) return;
      if (!isCompleted || offset.get() < height.get() * CLOSING_PART) {
        offset.set(withTiming(0));
        return;
      }
      scheduleOnRN(onClose);
      // An owner that keeps it open gets it back.
      offset.set(
        withTiming(height.get(), undefined, (isFinished) => {
          if (isFinished && isVisible.get()) offset.set(withTiming(0));
        }),
      );
    });

  return { height, offset, opacity, drag };
}
