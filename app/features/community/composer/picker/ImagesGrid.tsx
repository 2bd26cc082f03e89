import { StyleSheet, View } from 'react-native';

import type { MediaKind } from '@/platform/photoPicker/types';
import { screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { Gallery } from './gallery';
import { isVideo } from '../../media/isVideo';
import { getThumbnailUri, MAX_POST_MEDIA, type PostMediaItem } from '../PostMediaItem';

const COLUMNS = 3;
const GAP = 1;

interface ImagesGridProps {
  gallery: Gallery;
  isEditDisabled: boolean;
  onAdd: (kind: MediaKind) => void;
  onSelect: (id: string) => void;
}

export function ImagesGrid({
  gallery: { items, chosenIds },
  isEditDisabled,
  onAdd,
  onSelect,
}: ImagesGridProps) {
  const { profile } = useLocale().translations;
  const canAddMore = chosenIds.length < MAX_POST_MEDIA;

  return (
    <View style={styles.grid}>
      {!isEditDisabled && (
        <>
          <AddTile icon={IconEnum.Camera} label={profile.addPhoto} onPress={() => onAdd('photo')} />
          <AddTile icon={IconEnum.Video} label={profile.addVideoTitle} onPress={() => onAdd('video')} />
        </>
      )}
      {items.map((item, index) => {
        const position = chosenIds.indexOf(item.id) + 1;
        const isPressable = !isEditDisabled && (canAddMore || position > 0);
        return (
          <ImageGridCard
            key={item.id}
            item={item}
            index={index}
            position={position}
            onPress={isPressable ? () => onSelect(item.id) : undefined}
          />
        );
      })}
    </View>
  );
}

function AddTile({ icon, label, onPress }: { icon: IconGlyph; label: string; onPress: () => void }) {
  const { primary400BG } = useThemedStyles();
  return (
    <StyledTouchableOpacity style={[styles.cell, styles.addTile, primary400BG]} onPress={onPress}>
      <Typography icon={icon} size={32} colorVariant="white" />
      <Typography size={12} textAlign="center" colorVariant="white">
        {label}
      </Typography>
    </StyledTouchableOpacity>
  );
}

interface ImageGridCardProps {
  item: PostMediaItem;
  index: number;
  /** Order number in the selection, from 1; 0 if not selected. */
  position: number;
  onPress?: () => void;
}

function ImageGridCard({ item, index, position, onPress }: ImageGridCardProps) {
  const texts = useLocale().translations.screenReader;
  const { primary400BC, primary400BG } = useThemedStyles();
  const isChosen = position > 0;

  return (
    <StyledTouchableOpacity
      accessibilityLabel={`${isVideo(item.type) ? texts.video : texts.photo} ${index + 1}`}
      aria-selected={isChosen}
      disabled={!onPress}
      style={styles.cell}
      onPress={onPress}
    >
      <ResizableImage file={getThumbnailUri(item)} contentFit="cover" style={sharedLayoutStyles.flex} />
      {onPress && (
        <View style={[sharedLayoutStyles.center, styles.badge, primary400BC, isChosen && primary400BG]}>
          {isChosen && (
            <Typography size={12} fontWeight={600} colorVariant="white">
              {position}
            </Typography>
          )}
        </View>
      )}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  // Slightly less than a third: with rounding up, the third cell would wrap to the next row.
  cell: { width: screenWidth / COLUMNS - GAP, height: 124 },
  addTile: { alignItems: 'center', gap: 8, paddingTop: 28, paddingHorizontal: 12 },
  badge: {
    position: 'absolute',
    top: 8,
    left: 8,
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 12,
    backgroundColor: '#FFFFFF66',
  },
});
