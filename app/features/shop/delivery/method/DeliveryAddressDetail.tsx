import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FormField } from '@/ui/kit/forms/FormField';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useShopOrderInfo } from '../../draft/useShopOrderInfo';
import { shopSharedStyles } from '../../shopSharedStyles';
import { ADDRESS_DETAIL_PARTS, withAddressDetail } from '../deliveryChoices';

const rowButton = {
  styleVariant: ButtonStyleVariantEnum.Secondary,
  simpleLeftIcon: true,
  leftIconSize: ButtonIconSizeEnum.Small,
  textSize: 14,
} as const;

export function DeliveryAddressDetail() {
  const { common, shop } = useLocale().translations;
  const texts = shop.createOrder;
  const { primary400BC, surface } = useThemedStyles();
  const navigation = useAppNavigation();
  const { info, setInfo } = useShopOrderInfo();
  const { entrance = '', floor = '', flat = '', full } = info.address?.detail ?? {};
  const { control, getValues } = useForm({ defaultValues: { entrance, floor, flat } });
  const [isOpen, setIsOpen] = useState(false);

  const save = () => {
    setInfo((current) => withAddressDetail(current, getValues(), texts));
    setIsOpen(false);
  };

  return (
    <View style={sharedLayoutStyles.gap12}>
      <ButtonWithIcon
        {...rowButton}
        leftIcon={IconEnum.Location}
        text={info.address?.full}
        rightIcon={null}
        onPress={() => navigation.navigate('ShopOrderUserAddress')}
      />
      <ButtonWithIcon
        {...rowButton}
        aria-expanded={isOpen}
        leftIcon={IconEnum.Edit}
        text={full || texts.specifyAddress}
        rightIcon={isOpen ? IconEnum.ChevronUp : IconEnum.ChevronDown}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View style={[surface, shopSharedStyles.surface, styles.form, primary400BC]}>
          <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap12]}>
            {ADDRESS_DETAIL_PARTS.map((part) => (
              <FormField
                key={part}
                control={control}
                name={part}
                label={texts[part]}
                returnKeyType="next"
                style={sharedLayoutStyles.flex}
              />
            ))}
          </View>
          <ButtonWithText text={common.save} onPress={save} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ form: { borderWidth: 1 } });
