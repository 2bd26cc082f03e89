import { useState } from 'react';
import { Image, type ImageProps, type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { ImageSpinner } from './ImageSpinner';

export interface ImageWithLoaderProps extends Omit<ImageProps, 'style' | 'onLoadEnd'> {
  /** Set it when `style` is animated. */
  isReanimated?: boolean;
  style?: StyleProp<AnimatedStyle<ImageStyle>> | StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onLoadEnd?: () => void;
}

/** A picture with a loading spinner, for files of the app and the device. Use `ResizableImage` for remote ones. */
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
  // A source without a URL reports neither a load nor an error, so it gets no spinner.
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
