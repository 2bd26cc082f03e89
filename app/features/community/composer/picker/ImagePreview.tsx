import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ImageResponse } from '@/api/client/ImageResponse';
import { layoutPadding, screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { CropKey } from './gallery';
import { PickerPicture } from './PickerPicture';
import { useCommunityVideoControl } from '../../activeVideo/useCommunityVideo';
import { Carousel } from '../../media/Carousel';
import { CommunityImage } from '../../media/CommunityImage';
import { communitySharedStyles } from '../../media/communitySharedStyles';
import { isVideo } from '../../media/isVideo';
import { Video } from '../../media/video/Video';
import { MediaCounter } from '../MediaCounter';
import type { PostMediaItem } from '../PostMediaItem';

interface ImagePreviewProps {
  items: PostMediaItem[];
  onCropChange: (id: string, key: CropKey) => void;
}

export function ImagePreview({ items, onCropChange }: ImagePreviewProps) {
  const { altBackground } = useThemedStyles();
  const { setActiveVideoUri } = useCommunityVideoControl();
  const [page, setPage] = useState(0);
  const shown = items[page];

  if (items.length === 0) {
    return (
      <View style={[styles.empty, altBackground]}>
        <PickerPicture />
      </View>
    );
  }

  return (
    <View style={altBackground}>
      <Carousel
        isPaginationHidden
        data={items}
        renderItem={({ item }) => <PreviewPage item={item} />}
        onViewableItemsChanged={({ viewableItems }) => {
          const index = viewableItems[0]?.index ?? page;
          if (index !== page) setActiveVideoUri(undefined);
          setPage(index);
        }}
      />
      {items.length > 1 && (
        <MediaCounter
          text={`${page + 1} / ${items.length}`}
          style={[styles.counter, isVideo(shown?.type) && styles.besideSound]}
        />
      )}
      {shown?.image && <CropButtons image={shown.image} onPress={(key) => onCropChange(shown.id, key)} />}
    </View>
  );
}

function PreviewPage({ item: { type, uri, preview, image, video } }: { item: PostMediaItem }) {
  if (isVideo(type)) {
    return (
      <Video
        uri={uri || video?.fullUrlOriginal}
        previewUri={preview?.uri}
        containerStyle={communitySharedStyles.videoContainer}
      />
    );
  }
  if (!image) return null;
  // Keep the photo's own height beside a taller one: the user checks its crop here.
  return (
    <View style={[sharedLayoutStyles.flexGrow, sharedLayoutStyles.justifyCenter]}>
      <CommunityImage file={image} source={uri} style={sharedLayoutStyles.flexGrow0} />
    </View>
  );
}

/** Icon and label show the mode that a tap switches to, not the current one. */
function CropButtons({ image, onPress }: { image: ImageResponse; onPress: (key: CropKey) => void }) {
  const texts = useLocale().translations.screenReader;
  const buttons = {
    resizeMode:
      image.resizeMode === 'contain'
        ? { icon: IconEnum.ResizeCover, accessibilityLabel: texts.fillFrame }
        : { icon: IconEnum.ResizeContain, accessibilityLabel: texts.fitIntoFrame },
    aspectRatio:
      image.aspectRatio === 'rectangle'
        ? { icon: IconEnum.RatioSquare, accessibilityLabel: texts.squareFrame }
        : { icon: IconEnum.RatioRect, accessibilityLabel: texts.tallFrame },
  };

  return (
    <View style={styles.buttons}>
      {(['resizeMode', 'aspectRatio'] as const).map((key) => (
        <IconButton
          key={key}
          {...buttons[key]}
          sizeVariant={ButtonIconSizeEnum.Medium}
          styleVariant={ButtonStyleVariantEnum.WhiteBlack}
          onPress={() => onPress(key)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { height: screenWidth, padding: 32 },
  counter: { left: layoutPadding, bottom: layoutPadding + 10 },
  besideSound: { left: layoutPadding + 48 },
  buttons: {
    position: 'absolute',
    right: layoutPadding,
    bottom: layoutPadding,
    flexDirection: 'row',
    gap: 8,
  },
});
