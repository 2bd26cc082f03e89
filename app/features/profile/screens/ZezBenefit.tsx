import { View, StyleSheet } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export function ZezBenefit() {
  const { zez } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { altBackground } = useThemedStyles();

  return (
    <FullScreenBackLayout useScrollView contentContainerStyle={paddingBottomHorizontal}>
      <Typography accessibilityRole="header" size={20}>
        {zez.title}
      </Typography>
      {zez.benefits.map(({ title, description }) => (
        <View key={title} style={[styles.card, altBackground]}>
          <Typography colorVariant="primary400">{title}</Typography>
          <Typography>{description}</Typography>
        </View>
      ))}
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ card: { marginTop: 16, gap: 12, padding: 12, borderRadius: 12 } });
