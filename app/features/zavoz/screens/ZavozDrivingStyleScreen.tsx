/*
 * Shows the driving style of one unit: a gauge with the score on top and a grid of tiles below it.
 * One query supplies both parts, and pulling down refetches it. The score and the tiles are
 * independent, so a unit without a score still gets its tiles under a placeholder. The tile sizes
 * are worked out from the layout width and the shared gap, which have to stay in step with the
 * grid.
 */
import { StyleSheet, View } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { layoutWidth, screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { whileOnline } from '@/services/query/whileOnline';
import { Typography } from '@/ui/kit/basics/Typography';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useZavozDrivingStyleQuery } from '../drivingStyle/queries';
import { TelematicsThemedLayout } from '../frame/TelematicsThemedLayout';
import { zavozSharedStyles } from '../frame/zavozSharedStyles';
import { ZavozTelematicsIndicatorProgress } from '../gauge/ZavozTelematicsIndicatorProgress';

/**
 * Four fifths of the screen width: a screen 390 wide gives a gauge of 312. It is computed once,
 * when the module loads.
 */
const GAUGE_WIDTH = (screenWidth * 300) / 375;
/**
 * Used both as the gap of the grid and in the width of a tile, so the two change together.
 */
const GAP = 8;

export function ZavozDrivingStyleScreen() {
  const { translations, dateLocale } = useLocale();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { title, noScore } = translations.telematics.zidaduSettings.drivingStyle;
  // The plate number is optional: without it the full-width tile above the others is skipped.
  const { unitId = '', licensePlateNumber } = useRouteParams('ZavozDrivingStyleScreen');
  const query = useZavozDrivingStyleQuery(unitId, dateLocale);

  // The score is an object, so the check below is about its presence: a value of 0 still draws the
  // gauge. Math.trunc drops the fraction, so 87.9 is shown as 87 and never rounded up to 88. Tile
  // keys join icon and text, so two tiles must not share both.
  return (
    <TelematicsThemedLayout
      renderTopBar={<HeaderWithBackButton text={title} />}
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.justifyCenter]}
      refreshControl={<CustomRefreshControl onRefresh={() => whileOnline(query.refetch())} />}
    >
      <QueryView query={query} loading={<Empty isLoading />}>
        {({ score, scoringData }) => (
          <>
            {score ? (
              <ZavozTelematicsDrivingCardProgress score={Math.trunc(score.score)} styleText={score.title} />
            ) : (
              <Empty icon={IconEnum.Ldw} text={noScore} containerStyle={sharedLayoutStyles.mb32} />
            )}
            <View style={styles.grid}>
              {!!licensePlateNumber && <ZavozTelematicsDrivingCard text={licensePlateNumber} />}
              {scoringData.map((tile) => (
                <ZavozTelematicsDrivingCard key={tile.icon + tile.text} {...tile} />
              ))}
            </View>
          </>
        )}
      </QueryView>
    </TelematicsThemedLayout>
  );
}

/**
 * Gauge and large figure get the same whole number, so they cannot disagree.
 */
function ZavozTelematicsDrivingCardProgress({ score, styleText }: { score: number; styleText: string }) {
  return (
    <View style={styles.progress}>
      <ZavozTelematicsIndicatorProgress progress={score} size={GAUGE_WIDTH} strokeWidth={8} />
      <Typography fontWeight={700} colorVariant="primary400" style={styles.score}>
        {score}
      </Typography>
      <Typography size={20} textAlign="center">
        {styleText}
      </Typography>
    </View>
  );
}

/** A third of the row with an icon, the full width without one. */
function ZavozTelematicsDrivingCard({ icon, text }: { icon?: IconGlyph; text: string }) {
  const { commonBGWithShadow } = useThemedStyles();
  return (
    <View
      style={[zavozSharedStyles.card, commonBGWithShadow, styles.card, icon ? styles.third : styles.whole]}
    >
      {icon && <Typography icon={icon} size={24} colorVariant="primary400" />}
      <Typography size={icon ? 14 : 24} fontWeight={icon ? 400 : 600} textAlign="center">
        {text}
      </Typography>
    </View>
  );
}

/**
 * A third must leave room for three tiles and two gaps. With a layout width of 360, (360 - 16) / 3
 * is 114.67, floored to 114, and 3 * 114 + 16 = 358 fits. Rounding up to 115 would need 361 and
 * push the third tile to the next row.
 */
const styles = StyleSheet.create({
  progress: { alignItems: 'center', gap: 4, marginBottom: 80, paddingTop: 56 },
  score: { fontSize: 112, lineHeight: 112 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  card: { alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 16, paddingHorizontal: 8 },
  third: { width: Math.floor((layoutWidth - 2 * GAP) / 3), minHeight: 110 },
  whole: { width: '100%' },
});
