import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { MediaCounter } from './MediaCounter';

interface CreatePreviewPhotoProps {
  preview?: string;
  limit: number;
  count: number;
  isEdit: boolean;
  onPress: () => void;
}

export function CreatePreviewPhoto({ preview, limit, count, isEdit, onPress }: CreatePreviewPhotoProps) {
  const { community } = useLocale().translations;
  const { secondary400BC } = useThemedStyles();

  return (
    <StyledTouchableOpacity
      style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap16]}
      onPress={onPress}
    >
      <View style={[sharedLayoutStyles.center, styles.frame, secondary400BC]}>
        {!!preview && <ResizableImage file={preview} contentFit="cover" style={StyleSheet.absoluteFill} />}
        {count > 0 ? (
          <MediaCounter text={`${count}/${limit}`} style={styles.counter} />
        ) : (
          <Typography icon={IconEnum.Plus} size={32} colorVariant="primary400" />
        )}
      </View>
      <Typography size={14} colorVariant="SecondaryText" style={sharedLayoutStyles.flex}>
        {isEdit ? community.editMediaDescription : community.addMediaDescription}
      </Typography>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  frame: { width: 80, height: 80, borderWidth: 1, borderRadius: 16, overflow: 'hidden' },
  counter: { right: 4, bottom: 4 },
});
