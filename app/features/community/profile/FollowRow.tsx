/*
 * Shows either one follow button or, when already following, a status label beside a small
 * unfollow button. It holds no state, so the row changes when the parent passes a new isFollowing.
 */
import { StyleSheet, View } from 'react-native';

import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { IconEnum } from '@/ui/theme/icons';

/**
 * Both states call the same onPress; the parent has to tell from its own data whether to follow or
 * unfollow.
 */
export function FollowRow({ isFollowing, onPress }: { isFollowing: boolean; onPress: () => void }) {
  const texts = useLocale().translations.community.profile;

  if (!isFollowing) {
    return (
      <View style={styles.row}>
        <TypographicButton size="s" iconRight={IconEnum.Plus} style={styles.main} onClick={onPress}>
          {texts.follow}
        </TypographicButton>
      </View>
    );
  }
  // The wide button is disabled and serves only as a label; the icon button takes the press.
  return (
    <View style={styles.row}>
      <TypographicButton
        size="s"
        variant="secondary"
        isDisabled
        textColorVariant="SecondaryText"
        style={styles.main}
      >
        {texts.unfollowLabel}
      </TypographicButton>
      <TypographicButton
        variant="secondary"
        accessibilityLabel={texts.unfollow}
        style={styles.unfollow}
        onClick={onPress}
      >
        <Typography icon={IconEnum.Unfollow} size={20} colorVariant="primary400" />
      </TypographicButton>
    </View>
  );
}

/**
 * The 48 is the unfollow button plus the gap, 40 + 8: at a layout width of 390, 342 + 8 + 40 fills
 * it exactly.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  main: { flexDirection: 'row', width: layoutWidth - 48, minHeight: 40 },
  unfollow: { width: 40, minHeight: 40, paddingHorizontal: 0 },
});
