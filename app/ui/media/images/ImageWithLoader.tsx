import { useState } from 'react';
import { Image, type ImageProps, type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { ImageSpinner } from './ImageSpinner';

export interface ImageWithLoaderProps extends Omit<ImageProps, 'style' | 'onLoadEnd'> {
  /** Takes animated styles. */
  isReanimated?: boolean;
  style?: StyleProp<AnimatedStyle<ImageStyle>> | StyleProp<ImageStyle>;
  /** Of the box around picture and spinner. */
  containerStyle?: StyleProp<ViewStyle>;
  onLoadEnd?: () => void;
}

/** A plain picture with a spinner, for pictures of the app itself and of the device. */
export function ImageWithLoader({
  isReanimated = false,
  style,
  containerStyle,
  onLoadEnd,
  ...imageProps
}: ImageWithLoaderProps) {
  const [isLoading, setIsLoading] = useState(true);
  const handleLoadEnd = () => {
    onLoadEnd?.();
    setIsLoading(false);
  };
  const { source } = imageProps;
  // What names no address is never loaded, nor does it fail.
  const isEndless =
    !!source && typeof source === 'object' && 'uri' in source && typeof source.uri !== 'string';
  const ImageComponent = isReanimated ? Animated.Image : Image;

  return (
    <View style={containerStyle}>
      <ImageComponent {...imageProps} style={style as StyleProp<ImageStyle>} onLoadEnd={handleLoadEnd} />
      {isLoading && !isEndless && <ImageSpinner />}
    </View>
  );
}
