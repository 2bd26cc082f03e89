/*
 * Adds two gestures to a photo: the one from the lift hook and a double tap that flashes a heart.
 * They race, so the first to activate cancels the other. The hook also returns a ref, which goes
 * on the same view that detects the gestures.
 */
import { type PropsWithChildren, useMemo } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { ImageResponse } from '@/api/client/ImageResponse';
import { getImageUri } from '@/services/utils/images';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { useLiftGesture } from './useLiftGesture';
import { AnimatedIconCover, flashCover } from '../AnimatedIconCover';
import { createTap, LET_BROWSER_SCROLL } from '../mediaGestures';
import { HeartSign } from '../mediaSigns';

type CommunityGestureWrapperProps = PropsWithChildren<{
  imageFile?: ImageResponse | null;
  onDoubleClick?: () => void;
  isDoubleClickDisabled?: boolean;
}>;

export function CommunityGestureWrapper({
  imageFile,
  onDoubleClick,
  isDoubleClickDisabled = false,
  children,
}: CommunityGestureWrapperProps) {
  const heartProgress = useSharedValue(0);
  const { frame, gesture: pinch } = useLiftGesture({
    uri: getImageUri(imageFile) ?? '',
    resizeMode: imageFile?.resizeMode,
  });

  const gesture = useMemo(() => {
    // When disabled, the tap stays in the race but can't activate, and the heart isn't mounted
    // either.
    const doubleTap = createTap(2)
      .enabled(!isDoubleClickDisabled)
      .onStart(() => {
        'worklet';
        // The flash starts before the callback is scheduled, so the heart doesn't wait for the
        // React Native thread.
        flashCover(heartProgress, { duration: 200 });
        if (onDoubleClick) scheduleOnRN(onDoubleClick);
      });
    return Gesture.Race(pinch, doubleTap);
  }, [heartProgress, isDoubleClickDisabled, onDoubleClick, pinch]);

  // `collapsable={false}` keeps a native view for the ref and the gestures.
  return (
    <GestureDetector gesture={gesture} touchAction={LET_BROWSER_SCROLL}>
      <View ref={frame} testID="COMMUNITY.PHOTO" collapsable={false} style={sharedLayoutStyles.flexGrow}>
        {children}
        {!isDoubleClickDisabled && <AnimatedIconCover isShownProgress={heartProgress} image={HeartSign} />}
      </View>
    </GestureDetector>
  );
}
