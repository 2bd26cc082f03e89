/*
 * Collects the details of the owner and the car for a road assistance card and sends them. The
 * outer screen resolves the car from the route and shows Waiting until the queries behind it are
 * ready. Only then is CardForm mounted, and this order matters because the form takes its default
 * values once, at mount. From there react-hook-form holds the input, and validated values go out
 * through useIssueCard.
 */
import { useForm } from 'react-hook-form';
import { View } from 'react-native';

import type { ClientCar } from '@/features/cars/ClientCar';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { requiredValidationRule, optionalPlateValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { useLicencePlateField } from '@/services/utils/inputs';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FormField } from '@/ui/kit/forms/FormField';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { Waiting } from '../information/Waiting';
import { getDefaultFormValues } from '../roadAssistance/forms/formValues';
import { useIssueCard } from '../roadAssistance/forms/useIssueCard';
import { useNameFields } from '../roadAssistance/forms/useNameFields';
import { useRouteCar } from '../roadAssistance/useRouteCar';

const PHONE_MASK_WITH_SPACES = '+7 (999) 999 99 99';

export function RoadAssistanceFormScreen() {
  const params = useRouteParams('RoadAssistanceForm');
  const { myGarage } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  // Needed only for the `key` of the form; CardForm reads the user data itself for the default
  // values.
  const userId = useAuth().userData?.sub;
  const { car, needs } = useRouteCar(params);
  const state = useQueryState(...needs);

  // The state can be ready without a car. The key then ends in "undefined", for example "u1
  // undefined", and a car that turns up later gives another key and so a new form with its own
  // defaults.
  return (
    <FullScreenBackLayout
      testID="ROAD_ASSISTANCE_FORM"
      title={myGarage.roadsideAssistance}
      useKeyboardAwareScrollView
      contentContainerStyle={paddingBottomLayoutTopHorizontal}
    >
      {state.status !== 'ready' ? (
        <Waiting state={state} />
      ) : (
        // `key`: reset the form only for another user or car, so that a refetch does not overwrite typed text.
        <CardForm key={`${userId} ${car?.carId}`} car={car} />
      )}
    </FullScreenBackLayout>
  );
}

/**
 * Must be mounted with the final car. A changed `car` under the same key updates the id used for
 * sending, but not the fields that are already filled in.
 */
function CardForm({ car }: { car?: ClientCar }) {
  const { myGarage, profile, common, about } = useLocale().translations;
  const { userData } = useAuth();
  const names = useNameFields();
  const plateField = useLicencePlateField();
  // The card is issued for this backend id, not for the carId in the form's key. A car without it
  // can still be shown, but the send button stays disabled.
  const backendCarId = car?.mainInfo?.id ?? '';
  const { send, isSending } = useIssueCard(backendCarId);
  // Later changes of the car or the user data do not reach the fields, because `defaultValues` are
  // cached on the first render. The `onChange` mode validates during typing, so errors show before
  // the first attempt to send.
  const { control, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: getDefaultFormValues(car, userData),
  });

  // `plateField` is spread last, so a property it contains replaces the one written before it.
  // `handleSubmit` returns a function, hence the second pair of brackets, and calls `send` only if
  // validation passes. The button is disabled while sending, so a second tap cannot issue the card
  // again.
  return (
    <>
      <View style={[sharedLayoutStyles.mb32, sharedLayoutStyles.gap16]}>
        <Typography accessibilityRole="header" size={20}>
          {myGarage.ownerInformation}
        </Typography>
        <FormField control={control} {...names.lastName} />
        <FormField control={control} {...names.firstName} />
        <FormField control={control} {...names.middleName} />
        <FormField
          hasStar
          control={control}
          name="phone"
          label={profile.phone}
          rules={requiredValidationRule}
          mask={PHONE_MASK_WITH_SPACES}
          keyboardType="phone-pad"
          autoComplete="tel"
        />
      </View>
      <View style={[sharedLayoutStyles.flexGrow, sharedLayoutStyles.mb32, sharedLayoutStyles.gap16]}>
        <Typography accessibilityRole="header" size={20}>
          {myGarage.info}
        </Typography>
        <FormField control={control} name="VIN" label={common.vin} readOnly />
        <FormField
          control={control}
          name="plateNumber"
          label={myGarage.vehicleRegistration}
          rules={optionalPlateValidationRule}
          {...plateField}
        />
      </View>
      <ButtonWithText
        text={about.send}
        isLoading={isSending}
        disabled={isSending || !backendCarId}
        onPress={() => void handleSubmit((values) => send(values))()}
      />
    </>
  );
}
