import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { UXTapZone8 } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { CommentForm } from '../commentForm';

interface AttachedPhotosProps {
  photos: CommentForm['images'];
  isDisabled: boolean;
  onChange: (photos: CommentForm['images']) => void;
}

export function AttachedPhotos({ photos, isDisabled, onChange }: AttachedPhotosProps) {
  const { common } = useLocale().translations;
  const { primary400BG, secondary300BC } = useThemedStyles();

  return (
    <View style={styles.photos}>
      {photos.map(({ uri }, index) => (
        <View key={`${uri} ${index}`} testID="COMMENT_INPUT.PHOTO">
          <Image source={{ uri }} contentFit="contain" style={[styles.photo, secondary300BC]} />
          <StyledTouchableOpacity
            accessibilityLabel={common.delete}
            disabled={isDisabled}
            hitSlop={UXTapZone8}
            style={[sharedLayoutStyles.center, styles.badge, primary400BG]}
            // Compares the index, as the same photo can be attached twice.
            onPress={() => onChange(photos.filter((_, place) => place !== index))}
          >
            <Typography icon={IconEnum.Trash} size={20} colorVariant="white" />
          </StyledTouchableOpacity>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 20 },
  photo: { width: 48, height: 48, borderWidth: 1, borderRadius: 4 },
  badge: { position: 'absolute', top: -12, right: -12, width: 26, height: 26, borderRadius: 13 },
});
