/*
 * Shows the order of a guest with its number, total and date, and a pay button until it is paid.
 * Everything comes from the props, including the payment address, so a press opens the payment
 * screen at once, without the request that the card for goods orders makes first.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CardAction, OrderCardLines } from './OrderCard';
import type { GuestOrder } from '../checkout/useOrderPlacing';
import { ShopOrderStatusEnum } from '../shopEnums';
import { shopSharedStyles } from '../shopSharedStyles';

/**
 * A guest order carries only a paid flag. It is mapped to one of these two statuses because the
 * shared card lines expect a status.
 */
const { Accepted, Pending } = ShopOrderStatusEnum;

/** Has no link to details: for guests, the shop returns only the payment page of an order. */
export function GuestOrderCard({ id, total, createdAt, url, isPaid }: GuestOrder) {
  const { pay } = useLocale().translations.shop.createOrder;
  const { surface } = useThemedStyles();
  const navigation = useAppNavigation();
  // Only the button reacts to presses; the card around it is a plain `View`. The same `id` serves
  // as the visible number and as the order id for tracking.
  return (
    <View
      testID={`ORDER_${id}`}
      style={[surface, shopSharedStyles.surface, sharedLayoutStyles.gap12, sharedLayoutStyles.mt12]}
    >
      <OrderCardLines status={isPaid ? Accepted : Pending} number={id} amount={total} createdAt={createdAt}>
        {!isPaid && (
          <CardAction
            text={pay}
            onPress={() =>
              navigation.navigate('ShopPaymentView', {
                url,
                tracking: { order: { orderId: id, products: [] } },
              })
            }
          />
        )}
      </OrderCardLines>
    </View>
  );
}
