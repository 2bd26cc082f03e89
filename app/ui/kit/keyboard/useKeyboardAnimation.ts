import { useKeyboardHandler } from 'react-native-keyboard-controller';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/**
 * The keyboard's height and progress (0 closed, 1 open), for bars that move with it. When the keyboard starts to open
 * or close, both jump to their final values, and the caller animates towards them. When it changes direction during
 * its animation, they follow it frame by frame.
 */
export function useKeyboardAnimation(): { height: SharedValue<number>; progress: SharedValue<number> } {
  const height = useSharedValue(0);
  const progress = useSharedValue(0);
  const followsFrames = useSharedValue(false);

  useKeyboardHandler(
    {
      onStart: (event) => {
        'worklet';
        const isUnderWay = progress.get() !== 0 && progress.get() !== 1;
        if (isUnderWay && event.height !== 0) {
          followsFrames.set(true);
          return;
        }
        progress.set(event.progress);
        height.set(event.height);
      },
      onInteractive: (event) => {
        'worklet';
        progress.set(event.progress);
        height.set(event.height);
      },
      onMove: (event) => {
        'worklet';
        if (!followsFrames.get()) return;
        progress.set(event.progress);
        height.set(event.height);
      },
      onEnd: (event) => {
        'worklet';
        height.set(event.height);
        progress.set(event.progress);
        followsFrames.set(false);
      },
    },
    [],
  );

  return { height, progress };
}
