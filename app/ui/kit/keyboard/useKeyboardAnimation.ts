import { useKeyboardHandler } from 'react-native-keyboard-controller';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/**
 * Height and progress (0 closed, 1 open) of the keyboard, for bars that move with it. Both jump to their
 * target when the keyboard starts from rest, and the caller animates towards them with a timing of its
 * own; when the keyboard turns round half way, they follow it frame by frame until it rests.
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
