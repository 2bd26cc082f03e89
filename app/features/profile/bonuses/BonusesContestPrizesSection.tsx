import { View, StyleSheet, ScrollView } from 'react-native';

import { useContestsVictoriesInfiniteQuery } from '@/features/news/contestQueries';
import { ContestDetailMainPrize } from '@/features/news/contests/detail/ContestDetailMainPrize';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

export function BonusesContestPrizesSection() {
  const { contests } = useLocale().translations;
  const navigation = useAppNavigation();
  const victories = usePagedList(useContestsVictoriesInfiniteQuery()).items;

  if (!victories.length) return null;
  return (
    <View style={styles.section}>
      <Typography
        accessibilityRole="header"
        size={24}
        fontWeight={600}
        style={sharedLayoutStyles.paddingHorizontal}
      >
        {contests.myPrizes}
      </Typography>
      <ScrollView contentContainerStyle={[sharedLayoutStyles.paddingHorizontal, styles.prizes]}>
        {victories.map(({ id, prize }, index) => (
          <ContestDetailMainPrize
            key={id || index}
            prize={prize ?? undefined}
            onPress={id ? () => navigation.navigate('ContestDetail', { id }) : undefined}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Limited height, as the section does not scroll with the history below it. */
  section: { maxHeight: '45%', gap: 16 },
  prizes: { gap: 16, paddingBottom: 16 },
});
