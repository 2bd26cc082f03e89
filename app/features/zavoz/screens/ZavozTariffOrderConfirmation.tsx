/*
 * Shows a summary of the order before payment and starts the booking. The order arrives complete
 * through the route params: the same object fills the rows, finds the car and goes to the booking
 * hook. Nothing can be edited here, so a change means going back. Pressing the button calls the
 * hook's pay function, and its loading flag and error are shown on this screen.
 */
import { View } from 'react-native';

import { getCarName } from '@/features/cars/getCarName';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';

import { useUnitCar } from '../frame/useUnitCar';
import { useTariffBooking } from '../tariffs/order/useTariffBooking';
import { TariffPage } from '../tariffs/TariffPage';
import { TariffText } from '../tariffs/TariffText';
import { useZavozTelematicsTariffDetail } from '../tariffs/useTariffs';
import { ZavozTelematicsTariffDetailItem } from '../tariffs/ZavozTelematicsTariffDetailItem';

export function ZavozTelematicsTariffOrderConfirmationScreen() {
  const { car, common, telematics } = useLocale().translations;
  // The nested confirmation texts are split off, and texts keeps the remaining tariff strings.
  const { confirmation, ...texts } = telematics.zavozTariffs;
  const order = useRouteParams('ZavozTariffOrderConfirmation');
  const { tariff, vin, autoPayment, promoCode, count } = order;
  const { tariffDetail } = useZavozTelematicsTariffDetail(tariff.code);
  const carName = getCarName(useUnitCar(order));
  // The hook takes the whole order, so what is booked comes from the same values as the rows.
  const { pay, isLoading, error } = useTariffBooking(order);

  // Rows are described as data so that one rule covers them all: a row whose text is empty is
  // skipped, as for an order without a promo code. The count is turned into a string to fit that
  // rule. The total is price times periods, so 500 for 3 periods gives 1500. Labels serve as React
  // keys and must differ.
  const rows = [
    { icon: IconEnum.Car16, label: confirmation.car, text: carName },
    { icon: IconEnum.Info, label: car.vin, text: vin },
    {
      icon: IconEnum.Document2,
      label: texts.autoPayment,
      text: autoPayment ? common.onLong : common.offLong,
    },
    { icon: IconEnum.Car16, label: texts.promocode, text: promoCode },
    { icon: IconEnum.Calendar, label: confirmation.periodCount, text: String(count) },
    {
      icon: IconEnum.Shop,
      // The app does not know the discount: only the payment page shows the final price.
      label: promoCode ? confirmation.totalBeforePromoCode : confirmation.total,
      text: formattedPrice(tariff.price * count),
    },
  ];

  return (
    <TariffPage title={confirmation.title} testID="ZAVOZ_TARIFF_CONFIRMATION">
      <ZavozTelematicsTariffDetailItem tariff={tariff} tariffDetail={tariffDetail}>
        <View style={sharedLayoutStyles.gap12}>
          {rows.map((row) => !!row.text && <ZavozTelematicsOrderConfirmationItem key={row.label} {...row} />)}
        </View>
      </ZavozTelematicsTariffDetailItem>
      <Spacer />
      <ErrorMessage message={error} textAlign="center" />
      <ButtonWithText
        text={texts.payTariff}
        isLoading={isLoading}
        styleVariant={ButtonStyleVariantEnum.Black}
        onPress={pay}
      />
    </TariffPage>
  );
}

/**
 * The label takes the free width beside its icon and wraps if it is long. The left margin of 24
 * puts the value under the label: 16 for the icon plus the gap of 8.
 */
function ZavozTelematicsOrderConfirmationItem({
  icon,
  label,
  text,
}: {
  icon: IconGlyph;
  label: string;
  text: string;
}) {
  return (
    <View>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
        <TariffText icon={icon} size={16} />
        <TariffText size={14} style={sharedLayoutStyles.flex}>
          {label}
        </TariffText>
      </View>
      <TariffText fontWeight={600} style={sharedLayoutStyles.ml24}>
        {text}
      </TariffText>
    </View>
  );
}
