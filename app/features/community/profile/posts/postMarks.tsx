/*
 * Draws the status icons shared by the card and the tile of a post. They have no visible text, so
 * each one carries a label for screen readers.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { CommunityPostProfileResponse } from '@/api/community/postRecords';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';

interface PinMarksProps {
  post: CommunityPostProfileResponse;
  /**
   * The tile passes white for its dark background; the card leaves it out and gets the default of
   * Typography.
   */
  colorVariant?: TextColorName;
  style?: StyleProp<ViewStyle>;
}

/**
 * Both pins can appear together. With neither, nothing is rendered, as the style from the tile
 * would otherwise draw an empty dark box. Callers decide whether the viewer gets to see pins at
 * all.
 */
export function PinMarks({ post: { isAttached, isAdvertising }, colorVariant, style }: PinMarksProps) {
  const labels = useLocale().translations.community.officialPost;
  if (!isAttached && !isAdvertising) return null;
  return (
    <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap4, style]}>
      {isAttached && (
        <Typography
          icon={IconEnum.PinOne}
          size={20}
          colorVariant={colorVariant}
          aria-label={labels.isAttached}
        />
      )}
      {isAdvertising && (
        <Typography
          icon={IconEnum.PinTime}
          size={20}
          colorVariant={colorVariant}
          aria-label={labels.isAdvertising}
        />
      )}
    </View>
  );
}

export function CanceledMark() {
  const { cancelled } = useLocale().translations.community;
  return <Typography icon={IconEnum.Warning} size={56} colorVariant="red200" aria-label={cancelled} />;
}
