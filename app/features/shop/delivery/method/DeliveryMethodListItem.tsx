import { StyleSheet, View } from 'react-native';

import type { ShopDeliveryResponse } from '@/api/shop/deliveryRecords';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useMethodCost } from './useMethodCost';
import { useShopOrderInfo } from '../../draft/useShopOrderInfo';
import { shopSharedStyles } from '../../shopSharedStyles';
import { isChosenMethod, withMethod } from '../deliveryChoices';

/** A method can be chosen before its cost is known: the checkout fetches the cost again. */
export function DeliveryMethodListItem({ method }: { method: ShopDeliveryResponse }) {
  const { common } = useLocale().translations;
  const { primary400BC, surface } = useThemedStyles();
  const { info, setInfo } = useShopOrderInfo();
  const cost = useMethodCost(method);
  const isChosen = isChosenMethod(info, method);

  return (
    <View testID={`DELIVERY_METHOD_${method.id}`} style={[surface, styles.card, isChosen && primary400BC]}>
      <StyledTouchableOpacity
        aria-selected={isChosen}
        disabled={cost.status === 'loading'}
        style={[shopSharedStyles.surface, sharedLayoutStyles.flexGrow, sharedLayoutStyles.gap4]}
        onPress={() => setInfo((current) => withMethod(current, method, cost.price))}
      >
        <Typography fontWeight={600}>{method.name}</Typography>
        <Spacer />
        <Cost {...cost} />
      </StyledTouchableOpacity>
      {cost.status === 'failed' && (
        <StyledTouchableOpacity style={shopSharedStyles.surface} onPress={() => cost.retry()}>
          <Typography size={14} fontWeight={600} colorVariant="primary400">
            {common.tryAgain}
          </Typography>
        </StyledTouchableOpacity>
      )}
    </View>
  );
}

function Cost({ needsPoint, status, failure, shown }: ReturnType<typeof useMethodCost>) {
  const texts = useLocale().translations.shop.createOrder;

  if (needsPoint || status === 'failed' || status === 'offline') {
    return (
      <Typography size={12} colorVariant={needsPoint ? 'SecondaryText' : 'red300'}>
        {needsPoint ? texts.calculateCostSelectTarget : getFailureText(failure, texts.costUnknown)}
      </Typography>
    );
  }
  if (!shown) return <ActivityIndicator size={24} colorVariant="primary400" style={styles.spinner} />;
  return (
    <>
      {!!shown.transit && <Typography size={14}>{shown.transit}</Typography>}
      <Typography fontWeight={700} colorVariant={status === 'ready' ? 'PrimaryText' : 'SecondaryText'}>
        {shown.value ? formattedPrice(shown.value) : texts.free}
      </Typography>
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, minHeight: 128, borderWidth: 2, borderColor: 'transparent' },
  spinner: { alignSelf: 'flex-start' },
});
