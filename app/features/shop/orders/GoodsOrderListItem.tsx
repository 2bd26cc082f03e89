import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ShopOrdersResponse } from '@/api/shop/orderRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { orDash } from '@/services/utils/texts';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import {
  StyledTouchableOpacity,
  type StyledTouchableOpacityProps,
} from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { DatedLine } from './DatedLine';
import { OrderStateTag } from './OrderStateTag';
import { useReturnAndCancel } from './useReturnAndCancel';
import { fetchPaymentLink } from '../queries/orderQueries';
import { ShopOrderStatusEnum } from '../shopEnums';
import { shopSharedStyles } from '../shopSharedStyles';

type GoodsOrderListItemProps = ShopOrdersResponse & { containerStyle?: StyleProp<ViewStyle> };

export function GoodsOrderListItem({ containerStyle, ...order }: GoodsOrderListItemProps) {
  const { id, status } = order;
  const { common, shop } = useLocale().translations;
  const { surface } = useThemedStyles();
  const navigation = useAppNavigation();
  const { action, isCancelling, handlePressReturnAndCancel } = useReturnAndCancel(id, status);
  const payment = useSend(fetchPaymentLink, {
    onSuccess: (url) => {
      // A buyer who has gone elsewhere meanwhile is not to meet a payment page, neither there nor on return.
      if (!navigation.isFocused()) return;
      navigation.navigate('ShopPaymentView', { url, tracking: { order: { orderId: id, products: [] } } });
    },
  });
  const isBusy = isCancelling || payment.isSending;

  return (
    <StyledTouchableOpacity
      // A button must not hold buttons.
      accessibilityRole="link"
      // A second press on a button that has just been disabled would fall through to the card.
      disabled={isBusy}
      testID={`ORDER_${order.zivivirId}`}
      style={[surface, shopSharedStyles.surface, sharedLayoutStyles.gap12, containerStyle]}
      onPress={() => navigation.navigate('ShopOrderDetails', { id })}
    >
      <View style={styles.line}>
        <OrderStateTag state={status} containerStyle={sharedLayoutStyles.flexShrink} />
        {action === 'cancel' && (
          <CardAction
            text={common.doCancel}
            disabled={isBusy}
            isRunning={isCancelling}
            onPress={() => void handlePressReturnAndCancel()}
          />
        )}
      </View>
      <View style={styles.line}>
        <Typography size={20}>{`№${orDash(order.zivivirId)}`}</Typography>
        <Typography size={20}>{formattedPrice(order.paymentAmount)}</Typography>
      </View>
      <View style={[styles.line, styles.lastLine]}>
        <DatedLine
          label={shop.myOrders.orderDate}
          moment={order.createdAt}
          toText={(date) => date.toLocaleDateString()}
        />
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
      </View>
    </StyledTouchableOpacity>
  );
}

interface CardActionProps extends Pick<StyledTouchableOpacityProps, 'disabled' | 'onPress'> {
  text: string;
  color?: 'primary400' | 'primary500';
  isRunning?: boolean;
}

function CardAction({ text, color = 'primary400', isRunning = false, ...button }: CardActionProps) {
  return (
    <StyledTouchableOpacity accessibilityLabel={text} aria-busy={isRunning} hitSlop={UXTapZone} {...button}>
      {isRunning ? (
        <ActivityIndicator size={24} colorVariant={color} />
      ) : (
        <Typography size={14} colorVariant={color}>
          {text}
        </Typography>
      )}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  lastLine: { alignItems: 'flex-end' },
});
