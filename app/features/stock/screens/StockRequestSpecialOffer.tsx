import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { tryToOpenLink } from '@/navigation/openLink';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { RudeFormsApi } from '@/services/backend/registry/offerForms';
import { buildConfig } from '@/services/config/buildConfig';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { makeOnce } from '@/services/query/makeOnce';
import { ActionCallbackModal } from '@/ui/kit/actionModal/ActionCallbackModal';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useLocalActionCallback } from '@/ui/kit/actionModal/useLocalActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { ConsentField } from '@/ui/kit/forms/ConsentField';
import { FormField } from '@/ui/kit/forms/FormField';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useSend } from '@/ui/kit/requests/useSend';
import { PressableRun } from '@/ui/text/PressableRun';

import { type StockCar, useStockCar } from '../booking/useStockCar';
import { useAvailableStockCitiesOptions } from '../queries/dealershipQueries';
import { offerDealerCall, withResponseBody } from '../requests/dealerRequests';

/** Arvel's website for cars of all brands. */
const SITE_URL = buildConfig.REACT_ARVEL_SITE_URL;
const SITE_NAME = SITE_URL.replace(/^https?:\/\/|\/$/g, '');

const loading = <Empty isLoading containerStyle={sharedLayoutStyles.flex} />;

/** The user asks for a call about a special offer. */
export function StockRequestSpecialOffer() {
  const { specialOffer } = useLocale().translations.carStock;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const vehicleId = String(useRouteParams('StockRequestSpecialOffer').vehicleId);
  const car = useStockCar(vehicleId);
  const places = useAvailableStockCitiesOptions(car.vehicle?.logisticStatus?.id, car.brandName);
  const [vehicleQuery, brandsQuery] = car.queries;

  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      testID="SPECIAL_OFFER"
      contentContainerStyle={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap16]}
      renderTopBar={<ModalTopBar title={specialOffer.title} />}
    >
      <QueryView query={vehicleQuery} needs={[brandsQuery, ...places.queries]} loading={loading}>
        {() => <OfferForm vehicleId={vehicleId} car={car} cities={places.options} />}
      </QueryView>
    </FullScreenBackLayout>
  );
}

interface OfferFormProps {
  vehicleId: string;
  car: StockCar;
  cities: { label: string; value: string }[];
}

function OfferForm({ vehicleId, car, cities }: OfferFormProps) {
  const { alerts, carStock, checkout, common, profile, request } = useLocale().translations;
  const { text, hint, callMe } = carStock.specialOffer;
  const { close } = useSafeNavigation();
  const { isVisible, options, showModal } = useLocalActionCallback();
  const showFailure = useErrorModal(showModal);
  const { control, formState, handleSubmit } = useForm({
    mode: 'onTouched',
    defaultValues: { phone: useAuth().userData?.ext.phone ?? '', cityId: '', agree: false },
  });

  const { send, isSending } = useSend(
    ({ phone, cityId: city }: { phone: string; cityId: string }) =>
      makeOnce(() =>
        RudeFormsApi.v1FormPost({
          data: {
            phone,
            vehicle_brand: car.brand?.name ?? '',
            vehicle_model: car.model?.name ?? '',
            vin: car.vehicle?.vin ?? '',
            vehicle_version: car.version?.name ?? '',
            vehicle_color: car.exterior?.name ?? '',
            personal_data: true,
            vehicle: { id: vehicleId, collection_id: 'vehicles_vehicles' },
            city,
          },
        }),
      ),
    {
      once: {
        getKey: () => `offer ${vehicleId}`,
        getWay: () => ({ title: alerts.sentRequests.call, ...offerDealerCall() }),
      },
      onSuccess: () =>
        void showModal({
          variant: 'success',
          title: request.success.title,
          text: request.success.text,
          buttonText: common.close,
          onClose: close,
        }),
      onFailure: (failure) => {
        const reason = getFailureText(failure, withResponseBody(request.error.text, failure));
        return showFailure(request.error.title, reason);
      },
    },
  );

  // Wait for all data, because the request contains the names of the model, the version and the colour.
  if (car.isLoading) return loading;
  return (
    <>
      <Typography>{text}</Typography>
      <FormField hasStar control={control} name="phone" label={profile.phone} {...phoneFieldSettings} />
      <FormField
        control={control}
        name="cityId"
        rules={requiredValidationRule}
        label={checkout.city}
        renderControl={(field) => (
          <Dropdown {...field} returnValue options={cities} valueField="value" labelField="label" />
        )}
      />
      <ConsentField control={control} name="agree" testID="CHECKBOX" />
      <Typography size={12}>
        {hint}
        <PressableRun style={styles.link} onPress={() => void tryToOpenLink(SITE_URL)}>
          {SITE_NAME}
        </PressableRun>
      </Typography>
      <Spacer />
      <ButtonWithText
        testID="CALL_ME_BTN"
        text={callMe}
        isLoading={isSending}
        disabled={!formState.isValid || isSending}
        onPress={() => void handleSubmit((values) => send(values))()}
      />
      <ActionCallbackModal {...options} isVisible={isVisible} />
    </>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
