/*
 * Shows one finished or passed-in trip on a full-screen map with a panel over its bottom edge. The
 * trip comes whole from the route params, and its points go to the map. The panel starts with a
 * summary of the trip; once the map reports a selected point, that point replaces the summary.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TripPoint } from '@/api/telematics/historyRecords';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { formatNumber } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { describeDuration, formatTime } from '../history/times';
import { SpeedText } from '../location/SpeedText';
import type { ZavozRouteParams } from '../routeParams';
import { TripMap } from '../trips/TripMap';

/**
 * One shared array gives the map the same reference on each render, while an inline empty array
 * would look like new points every time. It must not be changed in place.
 */
const noPoints: TripPoint[] = [];

/** A tap on the route shows the speed and the time at that point. */
export function ZavozHistoryTripScreen() {
  const { title } = useLocale().translations.telematics.history;
  const { secondary50BG } = useThemedStyles();
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const trip = useRouteParams('ZavozHistoryTrip');
  // Undefined means that no point is selected, and this is what keeps the summary in the panel.
  const [selected, setSelected] = useState<TripPoint>();

  return (
    <FullScreenBackLayout
      isBackgroundStaticImage
      colorVariant="secondary50BG"
      renderTopBar={<HeaderWithBackButton text={title} />}
    >
      <TripMap points={Array.isArray(trip.tripPoints) ? trip.tripPoints : noPoints} onSelect={setSelected} />
      <View testID="ZAVOZ_TRIP.PANEL" style={[styles.panel, secondary50BG, paddingBottomLayoutTopHorizontal]}>
        {selected ? (
          <>
            <SpeedText speedKm={selected.speedKm ?? undefined} size={18} />
            <Typography colorVariant="SecondaryText">{formatTime(selected.date, 'dd MMMM HH:mm')}</Typography>
          </>
        ) : (
          <TripSummary {...trip} />
        )}
      </View>
    </FullScreenBackLayout>
  );
}

function TripSummary({ startDate, endDate, distanceKm }: ZavozRouteParams['ZavozHistoryTrip']) {
  const { translations, dateLocale } = useLocale();
  // An empty result hides only the duration line; the line below it has its own condition.
  const duration = describeDuration(startDate, endDate, dateLocale);
  // This also decides whether the distance is shown, because both share a line: without a start
  // time the distance is hidden too. With a start time but no distance, the line shows 0 km.
  const startTime = formatTime(startDate, 'HH:mm');

  return (
    <>
      {!!duration && (
        <View style={styles.line}>
          <Typography icon={IconEnum.Time} size={32} colorVariant="primary400" />
          <Typography size={24} fontWeight={600}>
            {duration}
          </Typography>
        </View>
      )}
      {!!startTime && (
        <View style={[styles.line, sharedLayoutStyles.mb16]}>
          <Typography colorVariant="SecondaryText">{`${formatNumber(distanceKm ?? 0)} ${translations.common.km}`}</Typography>
          <Typography colorVariant="SecondaryText">{startTime}</Typography>
        </View>
      )}
    </>
  );
}

/**
 * The panel is positioned absolutely, so it covers part of the map instead of taking space from
 * it, and the map keeps its size when the panel grows or shrinks.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
