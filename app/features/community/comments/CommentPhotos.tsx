import { ScrollView, StyleSheet } from 'react-native';

import type { MediaFileResponse } from '@/api/community/mediaRecords';
import { screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { AutoSizeFastImage } from '@/ui/media/images/AutoSizeFastImage';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { FullImageView } from '@/ui/media/viewer/FullImageView';
import { ZoomImage } from '@/ui/media/viewer/ZoomImage';

const SIZE = 64;
const GAP = 12;

/** The thumbnails of a comment; each opens over the whole screen. */
export function CommentPhotos({ photos }: { photos: readonly MediaFileResponse[] }) {
  const { common } = useLocale().translations;
  const { showActionModal } = useActionCallback();

  const view = ({ image }: MediaFileResponse) =>
    showActionModal({
      isModal: false,
      disableHapticFeedback: true,
      render: ({ handleClose, handleModalHide, isVisible }) => (
        <FullImageView isVisible={isVisible} onClose={handleClose} onModalHide={() => handleModalHide()}>
          <ZoomImage>
            <AutoSizeFastImage width={screenWidth} file={image} />
          </ZoomImage>
        </FullImageView>
      ),
    });

  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      snapToInterval={SIZE + GAP}
      contentContainerStyle={styles.strip}
    >
      {photos.map((photo) => (
        <StyledTouchableOpacity
          key={photo.id}
          testID="COMMENT.PHOTO"
          accessibilityLabel={common.watch}
          onPress={() => void view(photo)}
        >
          <ResizableImage file={photo} contentFit="cover" style={styles.photo} />
        </StyledTouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { gap: GAP, paddingTop: 8 },
  photo: { width: SIZE, height: SIZE, borderRadius: 8, overflow: 'hidden' },
});
