import { ScrollView, StyleSheet } from 'react-native';

import type { MediaFileResponse } from '@/api/community/mediaRecords';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { usePhotoViewer } from '@/ui/media/viewer/usePhotoViewer';

const SIZE = 64;
const GAP = 12;

export function CommentPhotos({ photos }: { photos: readonly MediaFileResponse[] }) {
  const { common } = useLocale().translations;
  const viewPhoto = usePhotoViewer();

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
          onPress={() => viewPhoto({ file: photo.image })}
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
