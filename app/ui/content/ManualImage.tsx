import { Image, StyleSheet } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { API_URL } from '@/services/config/environment';
import { screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { AutoSizeFastImage } from '@/ui/media/images/AutoSizeFastImage';
import { ImageWithLoader } from '@/ui/media/images/ImageWithLoader';
import { FullImageView } from '@/ui/media/viewer/FullImageView';
import { ZoomImage } from '@/ui/media/viewer/ZoomImage';

import type { ImageBlockData } from './contentBlock';

type ManualImageProps = { data: ImageBlockData };

/** A picture of the full width; a press opens it over the whole screen. */
export function ManualImage({ data }: ManualImageProps) {
  const { translations } = useLocale();
  const { showActionModal } = useActionCallback();
  const uri = `${API_URL}${data.url}`;

  // The box grows to the shape of the picture; one that cannot be had leaves it square.
  const aspectRatio = useSharedValue(1);
  const shapeStyle = useAnimatedStyle(() => ({ aspectRatio: aspectRatio.get() }));
  const fitBox = () =>
    Image.getSize(
      uri,
      (width, height) => {
        if (width && height) aspectRatio.set(withTiming(width / height));
      },
      () => undefined,
    );

  const openViewer = () =>
    showActionModal({
      isModal: false,
      disableHapticFeedback: true,
      render: ({ handleClose, handleModalHide, isVisible }) => (
        <FullImageView isVisible={isVisible} onClose={handleClose} onModalHide={() => handleModalHide()}>
          <ZoomImage>
            <AutoSizeFastImage width={screenWidth} source={uri} />
          </ZoomImage>
        </FullImageView>
      ),
    });

  return (
    <StyledTouchableOpacity accessibilityLabel={translations.common.watch} onPress={openViewer}>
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
