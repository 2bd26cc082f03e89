import { useBookedCarsQuery } from '@/features/shop/bookingQueries';
import { useLocale } from '@/services/locale/useLocale';
import { whileOnline } from '@/services/query/whileOnline';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { BookedCarListItem } from '../booked/BookedCarListItem';

const { flex, mt12 } = sharedLayoutStyles;

export function BookingCarsList() {
  const { common, shop } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const bookings = useBookedCarsQuery();

  return (
    <FullScreenBackLayout testID="BOOKED_CARS" title={shop.bookingCars.title}>
      <FlatList
        contentContainerStyle={paddingBottomHorizontalGrow}
        data={bookings.data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <BookedCarListItem {...item} containerStyle={mt12} />}
        refreshControl={<CustomRefreshControl onRefresh={() => whileOnline(bookings.refetch())} />}
        ListEmptyComponent={
          <QueryView
            query={bookings}
            loading={<Empty isLoading containerStyle={flex} />}
            empty={<Empty text={common.nothingFound} containerStyle={flex} />}
          />
        }
      />
    </FullScreenBackLayout>
  );
}
