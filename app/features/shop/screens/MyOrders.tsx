import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon, type ButtonWithIconProps } from '@/ui/kit/buttons/ButtonWithIcon';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { IconEnum } from '@/ui/theme/icons';

import { useOrderPlacing } from '../checkout/useOrderPlacing';
import { GoodsOrderListItem } from '../orders/GoodsOrderListItem';
import { GuestOrderCard } from '../orders/GuestOrderCard';
import { OrderList } from '../orders/OrderList';
import { useShopOrdersInfiniteQuery } from '../queries/orderQueries';

export function MyOrders() {
  const { shop } = useLocale().translations;
  const navigation = useAppNavigation();
  const { guestOrders } = useOrderPlacing();
  const orders = usePagedList(useShopOrdersInfiniteQuery());

  return (
    <FullScreenBackLayout testID="MY_ORDERS" title={shop.myOrders.title}>
      <View style={[sharedLayoutStyles.paddingHorizontal, styles.entries]}>
        <Entry
          leftIcon={IconEnum.Car}
          text={shop.bookingCars.title}
          onPress={() => navigation.navigate('BookingCarsList')}
        />
        <Entry
          leftIcon={IconEnum.Scan3d32}
          text={shop.carStickers.title}
          onPress={() => navigation.navigate('CarStickerOrders')}
        />
      </View>
      <OrderList
        orders={orders}
        others={guestOrders.map((order) => (
          <GuestOrderCard key={order.createdAt} {...order} />
        ))}
        renderCard={(order) => <GoodsOrderListItem {...order} containerStyle={sharedLayoutStyles.mt12} />}
      />
    </FullScreenBackLayout>
  );
}

const Entry = (props: ButtonWithIconProps) => (
  <ButtonWithIcon
    simpleLeftIcon
    rightIcon={null}
    textSize={14}
    styleVariant={ButtonStyleVariantEnum.Secondary}
    style={[sharedLayoutStyles.flexSameSize, styles.entry]}
    {...props}
  />
);

const styles = StyleSheet.create({
  entries: { flexDirection: 'row', gap: 8, paddingVertical: 8 },
  // Small paddings, so that the longest Russian word fits on a narrow screen.
  entry: { gap: 6, paddingHorizontal: 8 },
});
