import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ImageOrIcon } from '@/ui/media/uploads/ImageOrIcon';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export function CommunityOnboardingAvatarPicker({ file }: { file?: string }) {
  const { community } = useLocale().translations;
  const { primary400BC } = useThemedStyles();
  return (
    <View style={[sharedLayoutStyles.rowCenter, styles.row]}>
      <View style={[styles.frame, primary400BC]}>
        <ImageOrIcon source={file ? { uri: file } : undefined} />
      </View>
      <Typography colorVariant="SecondaryText">
        {file ? community.changeProfilePhoto : community.addProfilePhoto}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', gap: 32 },
  frame: { width: 80, height: 80, marginVertical: 20, borderWidth: 1, borderRadius: 40, overflow: 'hidden' },
});
