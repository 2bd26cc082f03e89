/*
 * Shows one order of goods as a pressable card that opens its details, with inner buttons for
 * cancelling, paying and reviewing. The status decides which of them appear. Paying takes two
 * steps: the payment link is requested first, and the payment screen opens when it arrives.
 * Cancelling and requesting the link feed one busy flag, which locks the card and both of their
 * buttons until the running request ends.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { StyleProp, ViewStyle } from 'react-native';

import type { ShopOrdersResponse } from '@/api/shop/orderRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { refreshQueries } from '@/services/query/refreshQueries';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CardAction, OrderCardLines } from './OrderCard';
import { useReturnAndCancel } from './useReturnAndCancel';
import { getShopOrdersQueryKey } from '../queries/keys';
import { fetchPaymentLink } from '../queries/orderQueries';
import { ShopOrderStatusEnum } from '../shopEnums';
import { shopSharedStyles } from '../shopSharedStyles';

/**
 * The fields of the order are passed as separate props. The component splits off the container
 * style, so the rest is the order alone.
 */
type GoodsOrderListItemProps = ShopOrdersResponse & { containerStyle?: StyleProp<ViewStyle> };

export function GoodsOrderListItem({ containerStyle, ...order }: GoodsOrderListItemProps) {
  // Two identifiers are in use: `id` goes into requests and navigation, while `zivivirId` is the
  // number shown to the buyer and used in the test id. They must not be swapped.
  const { id, status } = order;
  const { common, shop } = useLocale().translations;
  const { surface } = useThemedStyles();
  const navigation = useAppNavigation();
  // The hook derives the possible action from the status. Only `cancel` gets a button on this
  // card; any other value leaves the place next to the status empty.
  const { action, isCancelling, handlePressReturnAndCancel } = useReturnAndCancel(id, status);
  const client = useQueryClient();
  const showError = useErrorToast();
  // The request state lives in this card, so each card in a list shows only its own progress.
  const payment = useSend(fetchPaymentLink, {
    onSuccess: (url) => {
      // Do not open the payment page over another screen that the buyer has opened meanwhile.
      if (!navigation.isFocused()) return;
      navigation.navigate('ShopPaymentView', { url, tracking: { order: { orderId: id, products: [] } } });
    },
    // The refresh is not awaited, so the message does not have to wait for the list. If the status
    // has changed, the refreshed order arrives as new props and the buttons follow it.
    onFailure: (failure) => {
      // The order may have been paid or cancelled on another device.
      void refreshQueries(client, [getShopOrdersQueryKey()]);
      showError(getFailureText(failure));
    },
  });
  // Each request also blocks the other one, so an order cannot be cancelled from this card while
  // its payment link is loading.
  const isBusy = isCancelling || payment.isSending;

  // Being disabled and running are separate: during a cancellation both request buttons are
  // disabled, but only the cancel button shows a spinner. Payment needs a pending order and a
  // review needs a completed one without feedback, so at most one button stands next to the date.
  return (
    <StyledTouchableOpacity
      // HTML does not allow a button inside a button.
      accessibilityRole="link"
      // A double tap on an inner button that is now disabled would reach the card.
      disabled={isBusy}
      testID={`ORDER_${order.zivivirId}`}
      style={[surface, shopSharedStyles.surface, sharedLayoutStyles.gap12, containerStyle]}
      onPress={() => navigation.navigate('ShopOrderDetails', { id })}
    >
      <OrderCardLines
        status={status}
        number={order.zivivirId}
        amount={order.paymentAmount}
        createdAt={order.createdAt}
        action={
          action === 'cancel' && (
            <CardAction
              text={common.doCancel}
              disabled={isBusy}
              isRunning={isCancelling}
              onPress={() => void handlePressReturnAndCancel()}
            />
          )
        }
      >
        {status === ShopOrderStatusEnum.Pending && (
          <CardAction
            text={shop.createOrder.pay}
            disabled={isBusy}
            isRunning={payment.isSending}
            onPress={() => void payment.send(id)}
          />
        )}
        {status === ShopOrderStatusEnum.Completed && !order.isSendFeedback && (
          <CardAction
            text={shop.orderReview.review}
            color="primary500"
            onPress={() => navigation.navigate('ShopOrderReview', { id })}
          />
        )}
      </OrderCardLines>
    </StyledTouchableOpacity>
  );
}
