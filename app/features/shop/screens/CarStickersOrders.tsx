import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { CarStickerOrdersListItem } from '../orders/CarStickerOrdersListItem';
import { OrderList } from '../orders/OrderList';
import { useCarStickerOrdersInfiniteQuery } from '../queries/orderQueries';

export function CarStickersOrders() {
  const { carStickers } = useLocale().translations.shop;
  const orders = usePagedList(useCarStickerOrdersInfiniteQuery());

  return (
    <FullScreenBackLayout testID="STICKER_ORDERS" title={carStickers.title}>
      <OrderList orders={orders} renderCard={(order) => <CarStickerOrdersListItem {...order} />} />
    </FullScreenBackLayout>
  );
}
