import { ScrollView, StyleSheet, View } from 'react-native';

import type { ShopPickupPointResponse } from '@/api/shop/deliveryRecords';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithSafeArea } from '@/ui/kit/buttons/ButtonWithSafeArea';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { PointFacts } from './PointFacts';
import { useReturnToPoints } from './returnToPoints';
import { useShopOrderInfo } from '../../draft/useShopOrderInfo';
import { withPickupPoint } from '../deliveryChoices';

export function ShopTargetDetails({ target }: { target: ShopPickupPointResponse }) {
  const { common, shop } = useLocale().translations;
  const { setInfo } = useShopOrderInfo();
  const { returnTo } = useSafeNavigation();
  const returnToPoints = useReturnToPoints();

  const select = () => {
    setInfo((current) => withPickupPoint(current, target));
    returnTo('ShopOrderDeliveryMethod');
  };

  return (
    <View testID="TARGET_DETAILS" style={sharedLayoutStyles.flex}>
      <StyledTouchableOpacity
        style={[sharedLayoutStyles.rowCenter, styles.back]}
        onPress={() => returnToPoints()}
      >
        <Typography icon={IconEnum.ArrowLeft} size={24} />
        <Typography style={sharedLayoutStyles.flex}>{shop.createOrder.backToList}</Typography>
      </StyledTouchableOpacity>
      <ScrollView contentContainerStyle={sharedLayoutStyles.paddingHorizontal}>
        <Typography accessibilityRole="header" fontWeight={700} style={styles.title}>
          {shop.createOrder.pickupPoint}
        </Typography>
        <Typography style={sharedLayoutStyles.mt20}>{target.address}</Typography>
        <PointFacts point={target} size={16} />
      </ScrollView>
      <ButtonWithSafeArea
        style={[sharedLayoutStyles.marginHorizontal, sharedLayoutStyles.mt20]}
        onClick={select}
      >
        {common.select}
      </ButtonWithSafeArea>
    </View>
  );
}

const styles = StyleSheet.create({
  back: { gap: 12, marginTop: 6, marginHorizontal: layoutPadding, paddingVertical: 12 },
  title: { fontSize: 22, lineHeight: 28 },
});
