import type { ReactElement } from 'react';

import { useLocale } from '@/services/locale/useLocale';
import { uniqueById } from '@/services/utils/values';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { useFillScreen } from '@/ui/kit/lists/useFillScreen';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import type { PagedList } from '@/ui/kit/requests/usePagedList';

const { flex } = sharedLayoutStyles;

interface OrderListProps<Order> {
  orders: PagedList<Order>;
  renderCard: (order: Order) => ReactElement;
  /** Cards of orders that the query does not return, like those of guests. */
  others?: ReactElement[];
}

/** A `FlatList`, because recycled rows would mix up the request state of the cards. */
export function OrderList<Order extends { id: string }>({
  orders,
  renderCard,
  others = [],
}: OrderListProps<Order>) {
  const { common } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const filling = useFillScreen(orders.loadMore);
  // Duplicates: a new order shifts the pages, so the last order of one page comes again in the next.
  const distinct = uniqueById(orders.items);

  return (
    <FlatList
      {...orders.listProps}
      {...filling}
      removeClippedSubviews
      data={distinct}
      contentContainerStyle={paddingBottomHorizontalGrow}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => renderCard(item)}
      ListHeaderComponent={<>{others}</>}
      ListEmptyComponent={
        <QueryView
          query={orders}
          loading={<Empty isLoading containerStyle={flex} />}
          empty={others.length === 0 && <Empty text={common.nothingFound} containerStyle={flex} />}
        />
      }
    />
  );
}
