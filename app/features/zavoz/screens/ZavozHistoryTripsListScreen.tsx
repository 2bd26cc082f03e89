/*
 * Lists the past trips of one unit, with the current trip as a header above them. Two separate
 * queries supply these parts: a paged one for the list and one that returns the points of the
 * current trip. The header appears only when there are points, and the empty state takes the
 * loading flag of the second query into account as well.
 */
import { View } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';

import { TelematicsThemedLayout } from '../frame/TelematicsThemedLayout';
import { getRecordKey } from '../history/historyRecords';
import { NoRecords } from '../history/NoRecords';
import { useZavozHistoryTripCurrentQuery, useZavozHistoryTripsQuery } from '../history/queries';
import { ZavozHistoryCardTrips } from '../trips/ZavozHistoryCardTrips';

export function ZavozHistoryTripsListScreen() {
  const { location, remoteControl } = useLocale().translations.telematics;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { unitId } = useRouteParams('ZavozHistoryTripsList');
  // The data is an array of pages, flattened for the list: pages holding [a, b] and [c] become [a,
  // b, c].
  const trips = useZavozHistoryTripsQuery(unitId);
  // Its error is not shown, so there is no retry button: refetch when the screen opens again.
  const { data: points = [], isLoading } = useZavozHistoryTripCurrentQuery(unitId, { retryOnMount: true });

  // Built on each render, even without points, hence the optional access to the dates. The first
  // and last points give the start and the end, so the points must be in time order; a single
  // point gives the same date for both.
  const currentTrip = (
    <View style={[sharedLayoutStyles.gap16, sharedLayoutStyles.mb16]}>
      <Typography size={24} accessibilityRole="header">
        {location.currentTrip}
      </Typography>
      <ZavozHistoryCardTrips tripPoints={points} startDate={points[0]?.date} endDate={points.at(-1)?.date} />
    </View>
  );

  return (
    <TelematicsThemedLayout
      testID="ZAVOZ_TRIPS"
      useAnimatedScrollView={false}
      contentContainerStyle={null}
      renderTopBar={<HeaderWithBackButton text={remoteControl.tripsPlan} />}
    >
      <FlatList
        overScrollMode="never"
        contentContainerStyle={[
          paddingBottomHorizontalGrow,
          sharedLayoutStyles.pt8,
          sharedLayoutStyles.gap16,
        ]}
        data={trips.data?.flatMap(({ data }) => data)}
        keyExtractor={getRecordKey}
        ListHeaderComponent={points.length > 0 ? currentTrip : null}
        ListEmptyComponent={<NoRecords query={trips} isLoading={isLoading} />}
        renderItem={({ item }) => <ZavozHistoryCardTrips {...item} />}
      />
    </TelematicsThemedLayout>
  );
}
