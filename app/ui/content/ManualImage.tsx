/*
 * Shows a backend picture across the full width, in a box that starts as a square and moves to the
 * picture's proportions once loading ends. The ratio is a shared value, so the change does not
 * render the component again.
 */
import { Image, StyleSheet } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { API_URL } from '@/services/config/environment';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { ImageWithLoader } from '@/ui/media/images/ImageWithLoader';
import { usePhotoViewer } from '@/ui/media/viewer/usePhotoViewer';

import type { ImageBlockData } from './contentBlock';

type ManualImageProps = { data: ImageBlockData };

/** A tap opens the picture in full screen. */
export function ManualImage({ data }: ManualImageProps) {
  const { translations } = useLocale();
  const viewPhoto = usePhotoViewer();
  // Joined without a separator, so the slash between the two parts has to come from one of them.
  const uri = `${API_URL}${data.url}`;

  // The box takes the aspect ratio of the picture. It stays square when the picture cannot be loaded.
  const aspectRatio = useSharedValue(1);
  const shapeStyle = useAnimatedStyle(() => ({ aspectRatio: aspectRatio.get() }));
  const fitBox = () =>
    Image.getSize(
      uri,
      (width, height) => {
        // Sizes of 0 are skipped, because dividing by them gives no usable ratio. A picture of
        // 1600 by 900 takes the ratio from 1 to about 1.78, so the box gets lower.
        if (width && height) aspectRatio.set(withTiming(width / height));
      },
      () => undefined,
    );

  return (
    <StyledTouchableOpacity
      accessibilityLabel={translations.common.watch}
      onPress={() => viewPhoto({ source: uri })}
    >
      <ImageWithLoader
        isReanimated
        source={{ uri }}
        resizeMode="contain"
        style={[styles.image, shapeStyle]}
        onLoadEnd={fitBox}
      />
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({ image: { width: '100%' } });
