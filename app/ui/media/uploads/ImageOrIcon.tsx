/*
 * Fills a tile with the given photo, cropped to cover it, or with a plus icon in a ring when there
 * is none. The photo has no size of its own and grows by `flex`, so the parent must have a height.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export function ImageOrIcon({ source }: { source?: { uri: string } }) {
  const themedStyles = useThemedStyles();
  if (source) return <ResizableImage contentFit="cover" source={source} style={styles.image} />;
  return (
    <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.center]}>
      <View style={[styles.circle, themedStyles.primary400BC]}>
        <Typography icon={IconEnum.Plus16} size={16} colorVariant="primary400" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  image: { flex: 1, borderRadius: 8 },
  circle: { padding: 1, borderWidth: 2, borderRadius: 16 },
});
