import { View, StyleSheet } from 'react-native';

import type { UserDocumentResponse } from '@/api/users/documentRecords';
import type { StoredPictureResponse } from '@/api/users/StoredPictureResponse';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { ResizableImageWithAuth } from '@/ui/media/images/ResizableImageWithAuth';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export function DocumentInfoTopBar({ options: { title } }: { options: { title: string } }) {
  const { secondary300, secondary400, primary400 } = useAppTheme();
  const { commonBackground } = useThemedStyles();
  return (
    <View
      style={[
        sharedLayoutStyles.center,
        styles.band,
        { backgroundColor: secondary300, borderColor: secondary400 },
      ]}
    >
      <Typography
        accessibilityRole="header"
        size={20}
        fontWeight={600}
        textAlign="center"
        numberOfLines={1}
        style={styles.title}
      >
        {title}
      </Typography>
      <View style={[sharedLayoutStyles.center, styles.badge, commonBackground, { borderColor: primary400 }]}>
        <Typography icon={IconEnum.Document} size={26} />
      </View>
    </View>
  );
}

interface DocumentInfoProps {
  data: UserDocumentResponse;
  /** Photos are being downloaded for sharing. Disables all actions. */
  isLoading: boolean;
  onShare: () => void;
  onDelete: () => void;
  onOpenPhoto: (photo: StoredPictureResponse) => void;
}

export function DocumentInfo({ data, isLoading, onShare, onDelete, onOpenPhoto }: DocumentInfoProps) {
  const { common, screenReader } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const { paddingBottomHorizontal } = useSafeAreaStyles();

  return (
    <View style={[paddingBottomHorizontal, styles.content]}>
      <View style={[sharedLayoutStyles.row, sharedLayoutStyles.selfCenter, sharedLayoutStyles.gap32]}>
        <Action
          icon={IconEnum.Share}
          text={common.share}
          isBusy={isLoading}
          isDisabled={isLoading}
          onPress={onShare}
        />
        <Action icon={IconEnum.Trash} text={common.delete} isDisabled={isLoading} onPress={onDelete} />
      </View>
      <View style={[sharedLayoutStyles.rowBetween, styles.photos]}>
        {data.images?.map((photo, index) => (
          <StyledTouchableOpacity
            key={photo.id}
            accessibilityLabel={`${screenReader.photo} ${index + 1}`}
            disabled={isLoading}
            style={[styles.photo, secondary300BC]}
            onPress={() => onOpenPhoto(photo)}
          >
            <ResizableImageWithAuth
              file={photo}
              withAuthorization
              contentFit="contain"
              style={sharedLayoutStyles.flex}
            />
          </StyledTouchableOpacity>
        ))}
      </View>
    </View>
  );
}

interface ActionProps {
  icon: IconGlyph;
  text: string;
  isBusy?: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

function Action({ icon, text, isBusy, isDisabled, onPress }: ActionProps) {
  const { secondary700 } = useAppTheme();
  return (
    <StyledTouchableOpacity
      accessibilityLabel={text}
      disabled={isDisabled}
      style={[sharedLayoutStyles.center, sharedLayoutStyles.gap4]}
      onPress={onPress}
    >
      <View style={[sharedLayoutStyles.center, styles.tile, { backgroundColor: secondary700 }]}>
        {isBusy ? (
          <ActivityIndicator colorVariant={TextColorEnum.Alternative} />
        ) : (
          <Typography icon={icon} size={24} colorVariant={TextColorEnum.Alternative} />
        )}
      </View>
      <Typography size={12} colorVariant={TextColorEnum.Secondary}>
        {text}
      </Typography>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  band: { height: 80, borderBottomWidth: 1 },
  title: { width: '72%', top: -10, textTransform: 'uppercase' },
  badge: { position: 'absolute', bottom: -30, width: 54, height: 54, borderRadius: 27, borderWidth: 1 },
  content: { marginTop: 52, gap: 16 },
  tile: { width: 48, height: 48, borderRadius: 16 },
  photos: { flexWrap: 'wrap', rowGap: 8 },
  photo: { width: '49%', height: 200, borderRadius: 8, borderWidth: 1, overflow: 'hidden' },
});
