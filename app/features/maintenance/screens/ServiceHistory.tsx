/*
 * Lists the past visits of one car and leads on to booking a new one. The visits come from a
 * single query that is refetched when the screen gains focus and when the user pulls the list
 * down. Loading and empty states are shown inside the list, so the title and the booking button
 * stay in place.
 */
import { useUserCarsMaintenancesQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useLocale } from '@/services/locale/useLocale';
import { whileOnline } from '@/services/query/whileOnline';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { ServiceHistoryItem } from '../visits/ServiceHistoryItem';

export function ServiceHistory() {
  const { carService, myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  const { marginBottomHorizontal } = useSafeAreaStyles();
  const { carId, search } = useRouteParams('ServiceHistory');
  // A route id may be a string, but the query takes a number.
  const visits = useUserCarsMaintenancesQuery(Number(carId));
  // `refetch` would run even on a disabled query, so the focus refetch is skipped in that case.
  // The pull-down refresh below makes the same check.
  useRefetchOnScreenFocus(visits.refetch, !visits.isEnabled);

  // The analytics call is not awaited, so it cannot delay the navigation. `search` is passed on
  // because the booking screen uses it to limit the cars it offers.
  const book = () => {
    void trackAnalyticsEvent('press_ServiceHistorySchedule');
    navigation.navigate('ScheduleService', { carId, search });
  };

  // A visit without a `WorkOrderId` uses its position as the key: the third one gets "2". An id of
  // 0 is kept, since `??` replaces only null and undefined. `QueryView` is the list's empty
  // component, so visits that are already loaded stay visible during a refetch.
  return (
    <FullScreenBackLayout title={myGarage.serviceHistory} testID="SERVICE_HISTORY">
      <FlatList
        data={visits.data}
        keyExtractor={({ WorkOrderId }, index) => String(WorkOrderId ?? index)}
        renderItem={({ item }) => <ServiceHistoryItem historyItem={item} />}
        ListEmptyComponent={
          <QueryView
            query={visits}
            loading={listStateLoader}
            empty={<ListStateEmpty icon={IconEnum.Document} title={carService.serviceHistoryStub} />}
          />
        }
        refreshControl={
          <CustomRefreshControl onRefresh={() => visits.isEnabled && whileOnline(visits.refetch())} />
        }
        contentContainerStyle={[sharedLayoutStyles.commonList, sharedLayoutStyles.gap16]}
      />
      <ButtonWithText
        text={myGarage.scheduleService}
        style={[marginBottomHorizontal, sharedLayoutStyles.mt8]}
        onPress={book}
      />
    </FullScreenBackLayout>
  );
}
