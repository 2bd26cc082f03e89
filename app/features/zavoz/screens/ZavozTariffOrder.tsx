/*
 * Collects the options of a tariff order: automatic payment, a promo code and the number of
 * periods. Each option is local state, and the cost is recalculated from the tariff and the number
 * of periods on each render. Nothing is booked here: the continue button passes the options and
 * the route params on to the confirmation screen. Leaving this screen for good therefore drops the
 * choices.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { CheckboxWithLabel } from '@/ui/kit/choices/CheckboxWithLabel';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Slider } from '@/ui/kit/pickers/Slider';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ElementWithLabelAndError } from '../tariffs/order/ElementWithLabelAndError';
import { TariffPage } from '../tariffs/TariffPage';
import { describePrice } from '../tariffs/tariffRules';
import { TariffText } from '../tariffs/TariffText';
import { useZavozTelematicsTariffDetail } from '../tariffs/useTariffs';
import { ZavozTelematicsTariffDetailItem } from '../tariffs/ZavozTelematicsTariffDetailItem';

/** Needs no validation: every input is valid. */
export function ZavozTelematicsTariffOrderScreen() {
  const { common, telematics } = useLocale().translations;
  const texts = telematics.zavozTariffs;
  const { secondary50BG } = useThemedStyles();
  const { navigate } = useAppNavigation();
  const params = useRouteParams('ZavozTariffOrder');
  // The tariff itself comes from the route, so the price and the slider limits are known on the
  // first render, before any detail has loaded.
  const { tariff } = params;
  // Only adds the descriptive part. It may be undefined at first, and the order can still be
  // filled in and continued.
  const { tariffDetail } = useZavozTelematicsTariffDetail(tariff.code);
  // Off at the start, so the user has to turn automatic payment on deliberately.
  const [autoPayment, setAutoPayment] = useState(false);
  // Passed on exactly as typed, and the cost shown here does not take it into account. Automatic
  // capitals and corrections are switched off in the field, because they could alter a code while
  // it is being typed.
  const [promoCode, setPromoCode] = useState('');
  // Starts at 1, the same as the slider's default value, so the first cost matches the position of
  // the thumb. It is updated when a slide ends and not during the drag, so the cost changes once
  // per slide. The cost is a polite live region, which lets a screen reader announce the new
  // amount without interrupting.
  const [count, setCount] = useState(1);

  return (
    <TariffPage hasFields testID="ZAVOZ_TARIFF_ORDER">
      <ZavozTelematicsTariffDetailItem tariff={tariff} tariffDetail={tariffDetail}>
        <ElementWithLabelAndError
          doNotRenderErrorWhenEmpty
          labelElement={<TariffText fontWeight={700}>{texts.autoPayment}</TariffText>}
        >
          <CheckboxWithLabel
            accessibilityLabel={`${texts.autoPayment}: ${common.connect}`}
            isChecked={autoPayment}
            textComponent={<TariffText style={sharedLayoutStyles.ml12}>{common.connect}</TariffText>}
            onPress={setAutoPayment}
          />
        </ElementWithLabelAndError>
        <InputBase
          isWhite
          label={texts.promocode}
          autoCapitalize="none"
          autoCorrect={false}
          value={promoCode}
          onChange={setPromoCode}
        />
        <View style={[styles.periods, secondary50BG]}>
          <Typography>{texts.confirmation.periodCount}</Typography>
          <Slider
            accessibilityLabel={texts.confirmation.periodCount}
            max={tariff.max ?? undefined}
            defaultValue={1}
            showCorners={false}
            containerStyle={[sharedLayoutStyles.mh12, sharedLayoutStyles.mt16]}
            onSlidingComplete={(periods) => setCount(periods < (tariff.min ?? 1) ? 1 : periods)}
          />
        </View>
        <View style={sharedLayoutStyles.rowCenterBetween}>
          <TariffText>{texts.cost}</TariffText>
          <TariffText size={20} fontWeight={700} aria-live="polite">
            {describePrice(tariff, count)}
          </TariffText>
        </View>
      </ZavozTelematicsTariffDetailItem>
      <Spacer />
      <ButtonWithText
        text={common.continue}
        styleVariant={ButtonStyleVariantEnum.Black}
        onPress={() => navigate('ZavozTariffOrderConfirmation', { promoCode, autoPayment, count, ...params })}
      />
    </TariffPage>
  );
}

// The bottom padding leaves space for the thumb and its number, which overflow the slider.
const styles = StyleSheet.create({ periods: { padding: 16, paddingBottom: 28, borderRadius: 20 } });
