import { View, StyleSheet } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { ConciergeStep } from './queries';

export function CarConciergeListItem({ item, num }: { item: ConciergeStep; num: number }) {
  const { altBackground, commonBackground } = useThemedStyles();
  return (
    <View style={[styles.card, altBackground]}>
      <View style={[sharedLayoutStyles.center, styles.number, commonBackground]}>
        <Typography size={20} colorVariant="primary400">
          {num}
        </Typography>
      </View>
      <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.gap4]}>
        <Typography fontWeight={600}>{item.title}</Typography>
        <Typography>{item.description}</Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16, padding: 16, borderRadius: 20 },
  number: { width: 48, height: 48, borderRadius: 16 },
});
