/*
 * Connects `useZoomGesture` to a view: the hook gets the view's ref and its size after each
 * layout, and returns the gesture and the transform to apply. The remaining props go to the view
 * unchanged.
 */
import type { LayoutChangeEvent, ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { SharpImagesContext } from '@/ui/media/images/SharpImagesContext';

import { useZoomGesture, type ZoomOptions } from './useZoomGesture';

export interface ZoomImageProps extends ZoomOptions, ViewProps {}

/** Two fingers or a double tap enlarge the content; one finger then moves it. */
export function ZoomImage({
  minimumZoomScale,
  maximumZoomScale,
  onZoomBegin,
  onZoomEnd,
  simultaneousGesture,
  style,
  onLayout,
  children,
  ...viewProps
}: ZoomImageProps) {
  const { view, gesture, zoomStyle, setSize } = useZoomGesture({
    minimumZoomScale,
    maximumZoomScale,
    onZoomBegin,
    onZoomEnd,
    simultaneousGesture,
  });
  const handleLayout = (event: LayoutChangeEvent) => {
    setSize(event.nativeEvent.layout);
    onLayout?.(event);
  };

  // `style` comes after `zoomStyle`, so a `transform` passed by the caller would replace the zoom.
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View {...viewProps} ref={view} style={[zoomStyle, style]} onLayout={handleLayout}>
        <SharpImagesContext value>{children}</SharpImagesContext>
      </Animated.View>
    </GestureDetector>
  );
}
