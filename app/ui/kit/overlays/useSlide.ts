import { useEffect, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** A drag by this part of the layer's height closes it. */
const CLOSING_PART = 0.25;

export interface SlideOptions {
  /** The owner opens and closes the layer with this value. */
  isVisible: SharedValue<boolean>;
  /** Called when the user wants to close the layer; the owner then sets `isVisible` to false. */
  onClose: () => void;
  /** Called after the closing animation. */
  onGone: () => void;
}

/** Animates a layer that fades in, can be dragged down, and slides out at the bottom. */
export function useSlide({ isVisible, onClose, onGone }: SlideOptions) {
  /** 0 before the first layout. */
  const height = useSharedValue(0);
  /** The distance of the layer from its final position, downwards. */
  const offset = useSharedValue(0);
  const opacity = useSharedValue(0);

  // A ref, because the component may re-render during the animation.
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

  // Ignored while the layer is closing, so that a finger on it cannot stop the animation.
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
      // If the owner keeps the layer open, it returns to its position.
      offset.set(
        withTiming(height.get(), undefined, (isFinished) => {
          if (isFinished && isVisible.get()) offset.set(withTiming(0));
        }),
      );
    });

  return { height, offset, opacity, drag };
}
