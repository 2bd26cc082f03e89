/*
 * Collects a question to the manufacturer and sends it as a support request. The input lives in
 * two places: react-hook-form holds the typed fields, and useQuestionChoices holds the car, brand,
 * dealer, city and subject. The two meet in `submit`, which joins the validated fields with
 * `chosen`, and the button needs both to be complete. With cars in the garage the VIN comes from
 * the picked car, otherwise from a text field. `send` then runs `ask`, which reports the event and
 * posts the request for the given brand.
 */
import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import type { SupportRequest } from '@/api/sales/requestRecords';
import { ChooseDealerInput } from '@/features/dealers/ChooseDealerInput';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsSupportEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { SalesApi } from '@/services/backend/registry/sales';
import { buildConfig } from '@/services/config/buildConfig';
import {
  emailValidationRule,
  minLengthValidationRule,
  requiredValidationRule,
  vinValidationRule,
} from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { makeOnce } from '@/services/query/makeOnce';
import { readRecord } from '@/services/query/responses';
import { getLSBrandEnv } from '@/services/utils/brands';
import { toDialString } from '@/services/utils/phones';
import { offerCall } from '@/ui/kit/actionModal/offerCall';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { ConsentField } from '@/ui/kit/forms/ConsentField';
import { emailFieldSettings } from '@/ui/kit/forms/emailFieldSettings';
import { FormField } from '@/ui/kit/forms/FormField';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useSend } from '@/ui/kit/requests/useSend';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { HotLines } from '../contact/HotLines';
import { PickField } from '../contact/PickField';
import { useQuestionChoices } from '../contact/useQuestionChoices';

const MIN_QUESTION_LENGTH = 5;

/**
 * Picks the analytics fields by name, so the client's name, email, phone and VIN are not among
 * them. A field added to the request does not reach analytics until it is listed here too;
 * spreading the request instead would send the contact details along. The event is not awaited, so
 * the request does not depend on it.
 */
function ask(brand: BrandConfigEnum, request: SupportRequest) {
  const { ClientCity, DirectionId, Notes, ReasonId, TypeId, DealerPointId } = request;
  const bodyWithoutPersonalData = { ClientCity, DirectionId, Notes, ReasonId, TypeId, DealerPointId };
  void trackAnalyticsEvent(AnalyticsSupportEnum.Zelto, bodyWithoutPersonalData);
  return makeOnce(async () =>
    readRecord(await SalesApi.v1AddRequestSupportPost(getLSBrandEnv(brand), request)),
  );
}

/** Form for a question to the manufacturer. */
export function AskQuestion() {
  const { about, alerts, arvel, askQuestion, carService, checkout, common, myGarage, profile } =
    useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { close } = useSafeNavigation();
  const { showActionModal } = useActionCallback();
  const showFailure = useErrorModal();
  const user = useAuth().userData?.ext;
  // An optional VIN from the previous screen. It seeds both the choices and the VIN field, so it
  // applies whether or not the user has cars.
  const initialVin = useRouteParams('AskQuestion')?.vin;

  const { hasCars, car, brand, setBrand, dealers, dealer, setDealer, city, subject, lists } =
    useQuestionChoices(initialVin);
  // Validating on each change keeps `isValid` current for the button while the user types. The
  // default values are taken on the first render, so user data that arrives later does not fill
  // the fields.
  const { control, formState, handleSubmit, unregister } = useForm({
    mode: 'onChange',
    defaultValues: {
      name: user?.first_name ?? '',
      phone: user?.phone ?? '',
      email: user?.email ?? '',
      vin: initialVin ?? '',
      question: '',
      agree: false,
    },
  });
  // Subscribes to the VIN field, so that typing renders the form again and updates the dealer
  // input and `chosen`.
  const typedVin = useWatch({ control, name: 'vin' });
  // The id of a picked car serves as its VIN. A typed VIN may still be incomplete here; its format
  // is checked by the field's rule, not by this line.
  const vin = hasCars ? car.picked?.id : typedVin;
  // Cars that load late replace the VIN field. Call `unregister`, because unmounting a field does not update `isValid`.
  useEffect(() => {
    // The two options keep the typed VIN and its default, so the text is still there if the field
    // is shown again.
    if (hasCars) unregister('vin', { keepValue: true, keepDefaultValue: true });
  }, [hasCars, unregister]);

  const { send, isSending } = useSend(ask, {
    once: {
      // The key leaves out the text: rewording a question about the same VIN, direction and type
      // gives the same key, for example `question X1 3 12`, while another type gives a new one.
      getKey: (_brand, { Vin, DirectionId, TypeId }) => `question ${Vin} ${DirectionId} ${TypeId}`,
      // Builds the title and the offer to call from the brand that was passed to `send`. Any brand
      // other than Lunaro gets the Arvel number.
      getWay: (of) => ({
        title: alerts.sentRequests.question,
        ...offerCall(buildConfig[of === BrandConfigEnum.Lunaro ? 'REACT_LUNARO_PHONE' : 'REACT_ARVEL_PHONE']),
      }),
    },
    onSuccess: (response) => {
      // A response without UserInfo is a refusal even though the request went through, so the form
      // stays open and ErrorInfo is shown.
      if (!response.UserInfo) return showFailure(response.ErrorInfo);
      close();
      void showActionModal({ variant: 'success', title: response.UserInfo, buttonText: common.close });
    },
    onFailure: () => showFailure(),
  });

  // The form library knows nothing of these picks, so they are checked apart from `isValid`. One
  // missing part makes the whole object undefined. A dealer code is text, so "15" becomes 15.
  const chosen =
    vin && dealer?.code && city.picked && subject.ids
      ? { vin, dealerPointId: Number(dealer.code), city: city.picked.id, ...subject.ids }
      : undefined;
  // The callback runs only after the typed fields pass validation, and the `chosen` test stops a
  // submit with incomplete picks. The phone keeps its field format in the form and is converted to
  // a dial string only here.
  const submit = handleSubmit(
    ({ name, phone, email, question }) =>
      chosen &&
      send(brand, {
        ClientCity: chosen.city,
        ClientEmail: email,
        ClientName: name,
        DirectionId: chosen.directionId,
        Notes: question,
        Vin: chosen.vin,
        ReasonId: chosen.reasonId,
        TypeId: chosen.typeId,
        DealerPointId: chosen.dealerPointId,
        ClientPhone: toDialString(phone),
      }),
  );

  // The brand picker and the VIN field appear only without cars. The dealer input waits for a VIN
  // and shows its error when the dealer is null, not while it is undefined. The reason field is
  // hidden when the chosen subject offers no reasons, so the user is not faced with an empty
  // required list.
  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      testID="CONTACT_MANUFACTURER"
      title={arvel.askQuestionArvel}
      useEffectsTheme={false}
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.pt8, sharedLayoutStyles.gap12]}
    >
      <HotLines />
      <FormField
        hasStar
        control={control}
        name="name"
        rules={requiredValidationRule}
        label={profile.name}
        autoCapitalize="words"
      />
      <FormField hasStar control={control} name="phone" label={profile.phone} {...phoneFieldSettings} />
      <FormField
        hasStar
        control={control}
        name="email"
        rules={emailValidationRule}
        label={profile.email}
        {...emailFieldSettings}
      />
      {hasCars ? (
        <PickField label={`${myGarage.addToCar}*`} choice={car} />
      ) : (
        <>
          <BrandPicker isNotNullable value={brand} setValue={setBrand} />
          <FormField
            hasStar
            control={control}
            name="vin"
            rules={vinValidationRule}
            label={myGarage.vinNumber}
            autoCapitalize="characters"
            autoCorrect={false}
          />
        </>
      )}
      <ChooseDealerInput
        dealers={dealers}
        brand={brand}
        value={dealer}
        isDisabled={!vin}
        error={dealer === null ? carService.selectDealer : undefined}
        onChange={setDealer}
      />
      <QueryView isCompact {...lists} loading={null} />
      <PickField label={`${checkout.city}*`} choice={city} />
      <PickField label={`${askQuestion.direction}*`} choice={subject.direction} />
      <PickField label={`${askQuestion.type}*`} choice={subject.type} />
      {subject.reason.options.length > 0 && (
        <PickField label={`${askQuestion.reason}*`} choice={subject.reason} />
      )}
      <FormField
        hasStar
        control={control}
        name="question"
        rules={minLengthValidationRule(MIN_QUESTION_LENGTH)}
        label={about.comment}
        testID="TEXT_AREA"
        component={(field) => <Textarea {...field} />}
      />
      <Spacer />
      <ConsentField control={control} name="agree" testID="CHECKBOX" />
      <ButtonWithText
        text={about.send}
        isLoading={isSending}
        disabled={!formState.isValid || !chosen || isSending}
        onPress={() => void submit()}
      />
    </FullScreenBackLayout>
  );
}
