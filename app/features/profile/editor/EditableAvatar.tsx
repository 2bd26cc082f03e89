/*
 * Draws the 96-point profile picture with a round edit mark over its bottom right corner. It has
 * no press handler of its own, so the surrounding element has to react to taps.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Avatar } from '@/ui/media/images/Avatar';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function EditableAvatar({ uri }: { uri?: string }) {
  const { primary400 } = useAppTheme();
  return (
    <View style={[sharedLayoutStyles.center, styles.frame]}>
      <Avatar file={uri} size={96} />
      <View style={[sharedLayoutStyles.center, styles.badge, { backgroundColor: primary400 }]}>
        <Typography icon={IconEnum.Edit} size={16} colorVariant="white" />
      </View>
    </View>
  );
}

/**
 * The frame repeats the avatar's 96, so the absolutely placed badge meets the picture's edge. A
 * radius of 14 is half of 28, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  frame: { width: 96, height: 96 },
  badge: { position: 'absolute', right: 0, bottom: 0, width: 28, height: 28, borderRadius: 14 },
});
