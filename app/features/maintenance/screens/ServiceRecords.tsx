/*
 * Lists the scheduled service records of the car given by the route, with one button below to
 * cancel. The query's `select` narrows the records to that car, and the narrowed list feeds both
 * the items and the enabled state of the button. Pulling down refreshes the data under the key of
 * the service records.
 */
import { View } from 'react-native';

import {
  getServiceRecordsQueryKey,
  useScheduledServiceRecordsQuery,
} from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { useRefreshControl } from '@/ui/kit/listStates/useRefreshControl';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { ServiceRecordItem } from '../visits/ServiceRecordItem';
import { useCancelVisit } from '../visits/useCancelVisit';

/** The booked visits of one car. */
export function ServiceRecords() {
  const { carService, myGarage } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  // `handleRefresh` is called during rendering with the query keys; what it returns is the handler
  // for the pull gesture.
  const { handleRefresh } = useRefreshControl();
  // The filter below compares with `===`, which does not convert types, so the parameter has to be
  // a number. An invalid one gives NaN, which equals nothing, and the list stays empty.
  const carId = Number(useRouteParams('ServiceRecords').carId);
  // `records.data` is already the filtered list. If just other cars have visits, its length is 0
  // and the cancel button is disabled.
  const records = useScheduledServiceRecordsQuery({
    select: (all) => all.filter(({ CarId }) => CarId === carId),
  });
  // Cancelling takes the car's id and not the `EventId` of a record, which is why there is one
  // button for the whole list. `isSending` disables it meanwhile, so a second tap cannot start
  // another request.
  const { send: cancel, isSending } = useCancelVisit(carId);

  return (
    <FullScreenBackLayout
      useScrollView
      fixTitleOverflow
      title={myGarage.menu.scheduleServiceVisits}
      testID="SERVICE_RECORDS"
      refreshControl={<CustomRefreshControl onRefresh={handleRefresh([getServiceRecordsQueryKey()])} />}
      contentContainerStyle={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap16]}
    >
      <QueryView query={records} loading={listStateLoader} empty={<NothingFound />}>
        {(list) => (
          <View style={[sharedLayoutStyles.flexGrow, sharedLayoutStyles.gap16]}>
            {list.map((record) => (
              <ServiceRecordItem key={record.EventId} recordItem={record} />
            ))}
          </View>
        )}
      </QueryView>
      <ButtonWithText
        text={carService.cancelScheduledService}
        styleVariant={ButtonStyleVariantEnum.Red}
        disabled={!records.data?.length || isSending}
        isLoading={isSending}
        onPress={() => void cancel()}
      />
    </FullScreenBackLayout>
  );
}
