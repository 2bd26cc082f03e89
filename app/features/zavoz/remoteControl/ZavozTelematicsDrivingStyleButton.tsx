/*
 * Draws the driving style card: the score inside a gauge, or an icon when there is no score to
 * show. The query result passes through `useQueryState` for the loading state, and the score
 * itself is read from the data. The card handles no presses, so the parent has to wrap it in
 * something touchable.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useZavozDrivingStyleQuery } from '../drivingStyle/queries';
import { useZavozCardStyle } from '../frame/zavozSharedStyles';
import { ZavozTelematicsIndicatorProgress } from '../gauge/ZavozTelematicsIndicatorProgress';

/**
 * Used for both the gauge and the box around it, so the two widths stay equal.
 */
const GAUGE_SIZE = 78;

interface ZavozTelematicsDrivingStyleButtonProps {
  unitId: string;
  scrollOffsetSV: SharedValue<number>;
  /**
   * Applied last, so it can override the card's own styles.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function ZavozTelematicsDrivingStyleButton({
  unitId,
  scrollOffsetSV,
  contentContainerStyle,
}: ZavozTelematicsDrivingStyleButtonProps) {
  const { translations, dateLocale } = useLocale();
  const { secondary700 } = useAppTheme();
  const cardStyle = useZavozCardStyle();
  // Waits for a non-empty unit id. The locale is an argument too, since the query takes it along
  // with the unit.
  const drivingStyle = useZavozDrivingStyleQuery(unitId, dateLocale, { enabled: !!unitId });
  const isLoading = useQueryState(drivingStyle).status === 'loading';
  // Cuts off the fraction, so 87.9 shows as 87. A missing score becomes 0, and so does 0.6, and
  // both lead to the icon instead of the gauge.
  const score = Math.trunc(drivingStyle.data?.score?.score ?? 0);

  // The spinner is added to the content rather than replacing it: during the first load it stands
  // above the icon.
  return (
    <View style={[cardStyle, sharedLayoutStyles.center, styles.card, contentContainerStyle]}>
      {isLoading && <ActivityIndicator colorVariant="secondary600" />}
      {score ? (
        <View style={styles.gauge}>
          <ZavozTelematicsIndicatorProgress
            progress={score}
            size={GAUGE_SIZE}
            progressColor={secondary700}
            scrollOffsetSV={scrollOffsetSV}
          />
          <Typography size={24} fontWeight={700}>
            {score}
          </Typography>
        </View>
      ) : (
        <Typography icon={IconEnum.Ldw} size={32} />
      )}
      <Typography textAlign="center">{translations.telematics.zidaduSettings.drivingStyle.title}</Typography>
    </View>
  );
}

/**
 * The box is lower than it is wide, and `flex-end` puts the number at its bottom edge.
 */
const styles = StyleSheet.create({
  card: { flex: 1, gap: 8 },
  gauge: { width: GAUGE_SIZE, height: 50, alignItems: 'center', justifyContent: 'flex-end' },
});
