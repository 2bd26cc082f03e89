import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { Typography } from '@/ui/kit/basics/Typography';
import { Sections } from '@/ui/kit/boundaries/Sections';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { ConsentField } from '@/ui/kit/forms/ConsentField';
import { PromoCodeField } from '@/ui/kit/forms/PromoCodeField';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';
import { useSend } from '@/ui/kit/requests/useSend';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { type CheckoutForm, getBookingRecord } from '../booking/bookingRecord';
import { CheckoutCarCard } from '../booking/CheckoutCarCard';
import { CheckoutFields } from '../booking/CheckoutFields';
import { getCarReferrer } from '../booking/recordBooking';
import { ReferralTerms } from '../booking/ReferralTerms';
import { useReferralCode } from '../booking/useReferralCode';
import { useStockCar } from '../booking/useStockCar';
import { useAvailableStockCitiesOptions } from '../queries/dealershipQueries';
import { useShopCarModelInfoQuery } from '../queries/recordQueries';

const defaultValues: CheckoutForm = {
  first_name: '',
  last_name: '',
  patronymic: '',
  region: null,
  dealership: null,
  phone: '',
  email: '',
  benefit: null,
  confirm_personal_data_processing_policy: false,
};

/** The first step of a booking: the form. Nothing is sent yet. */
export function Checkout() {
  const { checkout } = useLocale().translations;
  const navigation = useAppNavigation();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { surface } = useThemedStyles();
  const vehicleId = String(useRouteParams('Checkout').vehicleId);

  const car = useStockCar(vehicleId);
  const places = useAvailableStockCitiesOptions(car.vehicle?.logisticStatus?.id, car.brandName);
  const { data: modelInfo, isLoading: isInfoLoading } = useShopCarModelInfoQuery(car.modelName, car.year);
  const state = useQueryState(...car.queries, ...places.queries);

  const { control, formState, handleSubmit, setValue } = useForm({ defaultValues, mode: 'onChange' });
  const code = useReferralCode();
  const takesCode = car.brandName !== BrandConfigEnum.Lunaro;

  const openSummary = (form: CheckoutForm) => {
    const dealership = places.dealerships?.find(({ id }) => id === form.dealership);
    if (!dealership || !navigation.isFocused()) return;
    const data = getBookingRecord(form, { dealership, promo: takesCode ? code.text : '', vehicleId });
    navigation.navigate('CheckoutPrepay', { data });
  };
  const { send: proceed, isSending } = useSend(async () => {
    if (!takesCode || (await code.passes())) await handleSubmit(openSummary)();
  });
  const isBusy = isSending || isInfoLoading;

  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      testID="CHECKOUT"
      title={checkout.title}
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.pt8, sharedLayoutStyles.gap16]}
    >
      <View style={[surface, styles.card]}>
        <Sections>
          {!!getCarReferrer() && (
            <Typography colorVariant="green200">{checkout.termsRules.activeReferral}</Typography>
          )}
          {!!modelInfo?.checkoutInfo && (
            <Typography size={14} colorVariant="SecondaryText">
              {modelInfo.checkoutInfo}
            </Typography>
          )}
          <CheckoutCarCard car={car} />
          <QueryFailure isCompact state={state} />
          <CheckoutFields
            control={control}
            setValue={setValue}
            places={places}
            benefits={modelInfo?.benefits}
          />
          {/* Read-only while the button waits for the check of the code. */}
          {takesCode && <PromoCodeField {...code.fieldProps} readOnly={isSending} />}
        </Sections>
      </View>
      <ConsentField control={control} name="confirm_personal_data_processing_policy" />
      {takesCode && !!code.type && <ReferralTerms />}
      <ButtonWithText
        text={checkout.confirmButton}
        isLoading={isBusy}
        disabled={!formState.isValid || (takesCode && code.isUnknown) || !car.vehicle?.vin || isBusy}
        onPress={() => void proceed()}
      />
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, padding: 16 } });
