/*
 * Keeps the state of a pinched photo and draws an enlarged copy of it over the children.
 * Descendants get one context object: its setter mounts or removes the copy through React state,
 * and its shared values move, scale and fade that copy without a render.
 */
import { Image } from 'expo-image';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { makeMutable, useAnimatedRef, useAnimatedStyle } from 'react-native-reanimated';

import { useIsBlocked } from '@/platform/uiBlockers';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { COLORS } from '@/ui/theme/palettes';

import {
  type CommunityImageZoom,
  CommunityImageZoomContext,
  useCommunityImageZoom,
  type ZoomImageInfo,
} from './useCommunityImageZoom';

/** Renders a pinched photo above all screens, the header and the tab bar, but never above the lock screen. */
export function CommunityZoomWrapper({ children }: PropsWithChildren) {
  const [zoomImageInfo, setZoomImageInfo] = useState<ZoomImageInfo>();
  const isLocked = useIsBlocked('lock');
  const layer = useAnimatedRef<View>();
  // The initializer runs once, so the context value keeps its identity and a new photo doesn't
  // re-render every consumer. `makeMutable` is used because hooks can't be called in here.
  const [zoom] = useState<CommunityImageZoom>(() => ({
    setZoomImageInfo,
    layer,
    pageX: makeMutable(0),
    pageY: makeMutable(0),
    deltaX: makeMutable(0),
    deltaY: makeMutable(0),
    scale: makeMutable(1),
    origin: makeMutable({ x: 0, y: 0 }),
    backdrop: makeMutable(0),
    imageOpacity: makeMutable(0),
  }));

  return (
    <CommunityImageZoomContext value={zoom}>
      {children}
      <View ref={layer} aria-hidden collapsable={false} style={[styles.layer, pointerEventsStyles.none]}>
        {zoomImageInfo && !isLocked && <LiftedPhoto {...zoomImageInfo} />}
      </View>
    </CommunityImageZoomContext>
  );
}

function LiftedPhoto({ uri, resizeMode, containerWidth: width, containerHeight: height }: ZoomImageInfo) {
  const { pageX, pageY, deltaX, deltaY, scale, origin, backdrop, imageOpacity } = useCommunityImageZoom();
  const backdropStyle = useAnimatedStyle(() => ({ opacity: backdrop.get() }));
  // Scaling works around the centre, so the translation adds `origin * (1 - scale)` to keep the
  // pinched point in place. With an origin of 50 and a scale of 2, that point moves out to 100 and
  // the added -50 brings it back to 50. The translations stand before the scale, so they aren't
  // multiplied by it.
  const photoStyle = useAnimatedStyle(() => ({
    opacity: imageOpacity.get(),
    transform: [
      { translateX: pageX.get() + deltaX.get() + origin.get().x * (1 - scale.get()) },
      { translateY: pageY.get() + deltaY.get() + origin.get().y * (1 - scale.get()) },
      { scale: scale.get() },
    ],
  }));

  return (
    <>
      <Animated.View style={[styles.backdrop, backdropStyle]} />
      {!!uri && (
        <Animated.View testID="COMMUNITY.LIFTED_PHOTO" style={[{ width, height }, photoStyle]}>
          <Image
            source={uri}
            allowDownscaling={false}
            contentFit={resizeMode === 'contain' ? 'contain' : 'cover'}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: `${COLORS.secondary700}CC` },
});
