import { View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useShopOrderInfo } from '../../draft/useShopOrderInfo';
import { shopSharedStyles } from '../../shopSharedStyles';

export function DeliverySelectedPickupPoint() {
  const texts = useLocale().translations.shop.createOrder;
  const { surface } = useThemedStyles();
  const navigation = useAppNavigation();
  const { delivery, target } = useShopOrderInfo().info;

  const button = (
    <ButtonWithText
      text={target?.id ? texts.choosePickup : texts.selectPickup}
      styleVariant={ButtonStyleVariantEnum.Secondary}
      onPress={() => navigation.navigate('ShopOrderTargetConfig')}
    />
  );
  if (!target?.id) return button;

  return (
    <View style={[surface, shopSharedStyles.surface, sharedLayoutStyles.gap16]}>
      <View style={sharedLayoutStyles.gap4}>
        <Typography fontWeight={600}>{delivery?.name}</Typography>
        <Typography>{target.address}</Typography>
        {[target.transit, target.schedule].filter(Boolean).map((fact) => (
          <Typography key={fact} size={14} colorVariant="SecondaryText">
            {fact}
          </Typography>
        ))}
      </View>
      {button}
    </View>
  );
}
