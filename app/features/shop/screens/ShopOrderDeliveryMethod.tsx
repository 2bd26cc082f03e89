import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { DeliveryAddressDetail } from '../delivery/method/DeliveryAddressDetail';
import { DeliveryMethodListItem } from '../delivery/method/DeliveryMethodListItem';
import { DeliverySelectedPickupPoint } from '../delivery/method/DeliverySelectedPickupPoint';
import { useShopOrderInfo } from '../draft/useShopOrderInfo';
import { useShopDeliveriesQuery } from '../queries/deliveryQueries';
import { DeliveryMethodType } from '../shopEnums';

const GAP = 12;

export function ShopOrderDeliveryMethod() {
  const { common, shop } = useLocale().translations;
  const texts = shop.createOrder;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { address, delivery } = useShopOrderInfo().info;
  const methods = useShopDeliveriesQuery(address?.city ?? '');
  const isToPoint = delivery?.deliveryType === DeliveryMethodType.Pvz;
  // A deep link can open this screen before an address is chosen.
  const emptyText = address?.city ? common.nothingFound : texts.needAddress;

  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      title={texts.delivery}
      testID="ORDER_DELIVERY"
      contentContainerStyle={paddingBottomLayoutTopHorizontal}
    >
      <QueryView
        query={methods}
        loading={<Empty isLoading containerStyle={sharedLayoutStyles.flexGrow} />}
        empty={<Empty text={emptyText} containerStyle={sharedLayoutStyles.flexGrow} />}
      >
        {(offered) => (
          <View style={sharedLayoutStyles.gap24}>
            <View style={styles.cards}>
              {offered.map((method) => (
                <View key={method.id} style={styles.cell}>
                  <DeliveryMethodListItem method={method} />
                </View>
              ))}
            </View>
            {delivery && (isToPoint ? <DeliverySelectedPickupPoint /> : <DeliveryAddressDetail />)}
          </View>
        )}
      </QueryView>
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  cell: { width: '50%', padding: GAP / 2 },
});
