import { useForm, useWatch } from 'react-hook-form';

import type { SupportRequest } from '@/api/sales/requestRecords';
import { PHONE_DIGITS, phoneFieldSettings } from '@/features/auth/signIn/fieldSettings';
import { ChooseDealerInput } from '@/features/dealers/ChooseDealerInput';
import { dial } from '@/navigation/openLink';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useWayBack } from '@/navigation/useWayBack';
import { AnalyticsSupportEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { SalesApi } from '@/services/backend/registry/sales';
import { buildConfig } from '@/services/config/buildConfig';
import {
  emailValidationRule,
  minLengthValidationRule,
  phoneValidationRule,
  requiredValidationRule,
  vinValidationRule,
} from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { getLSBrandEnv } from '@/services/utils/brands';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { ConsentField } from '@/ui/kit/forms/ConsentField';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { useSend } from '@/ui/kit/requests/useSend';
import { PressableRun } from '@/ui/text/PressableRun';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { emailFieldSettings } from '../contact/emailFieldSettings';
import { PickField } from '../contact/PickField';
import { useFailureDialog } from '../contact/useFailureDialog';
import { useQuestionChoices } from '../contact/useQuestionChoices';

const MIN_QUESTION_LENGTH = 5;

async function ask(brand: BrandConfigEnum, request: SupportRequest) {
  const { ClientCity, DirectionId, Notes, ReasonId, TypeId, DealerPointId } = request;
  const impersonal = { ClientCity, DirectionId, Notes, ReasonId, TypeId, DealerPointId };
  void trackAnalyticsEvent(AnalyticsSupportEnum.Zelto, impersonal);
  return (await SalesApi.v1AddRequestSupportPost(getLSBrandEnv(brand), request)).data;
}

/** A question to the manufacturer. */
export function AskQuestion() {
  const { about, arvel, askQuestion, carService, checkout, common, myGarage, profile } =
    useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { close } = useWayBack();
  const { showActionModal } = useActionCallback();
  const showFailure = useFailureDialog();
  const user = useAuth().userData?.ext;
  const initialVin = useRouteParams('AskQuestion')?.vin;

  const { hasCars, car, brand, setBrand, dealers, dealer, setDealer, city, subject, lists } =
    useQuestionChoices(initialVin);
  const { control, formState, handleSubmit } = useForm({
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
  const { errors, isValid } = formState;
  const typedVin = useWatch({ control, name: 'vin' });
  const vin = hasCars ? car.picked?.id : typedVin;

  const { send, isSending } = useSend(ask, {
    onSuccess: (answer) => {
      if (!answer?.UserInfo) return showFailure(answer?.ErrorInfo);
      close();
      void showActionModal({ variant: 'success', title: answer.UserInfo, buttonText: common.close });
    },
    onFailure: () => showFailure(),
  });

  const chosen =
    vin && dealer?.code && city.picked && subject.ids
      ? { vin, dealerPointId: Number(dealer.code), city: city.picked.id, ...subject.ids }
      : undefined;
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
        ClientPhone: phone.replace(/[^\d+]/g, ''),
      }),
  );

  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      testID="CONTACT_MANUFACTURER"
      title={arvel.askQuestionArvel}
      useEffectsTheme={false}
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.gap12]}
    >
      <Introduction />
      <LegacyController
        control={control}
        name="name"
        rules={requiredValidationRule}
        label={`${profile.name}*`}
        error={errors.name?.message}
        autoCapitalize="words"
      />
      <LegacyController
        control={control}
        name="phone"
        rules={phoneValidationRule(PHONE_DIGITS)}
        label={`${profile.phone}*`}
        error={errors.phone?.message}
        autoComplete="tel"
        {...phoneFieldSettings}
      />
      <LegacyController
        control={control}
        name="email"
        rules={emailValidationRule}
        label={`${profile.email}*`}
        error={errors.email?.message}
        {...emailFieldSettings}
      />
      {hasCars ? (
        <PickField label={`${myGarage.addToCar}*`} choice={car} />
      ) : (
        <>
          <BrandPicker isNotNullable value={brand} setValue={setBrand} />
          <LegacyController
            control={control}
            name="vin"
            rules={vinValidationRule}
            label={`${myGarage.vinNumber}*`}
            error={errors.vin?.message}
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
      {lists.status === 'offline' && <LoadFailure isCompact />}
      {lists.status === 'failed' && <LoadFailure isCompact failure={lists.failure} onRetry={lists.retry} />}
      <PickField label={`${checkout.city}*`} choice={city} />
      <PickField label={`${askQuestion.direction}*`} choice={subject.direction} />
      <PickField label={`${askQuestion.type}*`} choice={subject.type} />
      {subject.reason.options.length > 0 && (
        <PickField label={`${askQuestion.reason}*`} choice={subject.reason} />
      )}
      <LegacyController
        control={control}
        name="question"
        rules={minLengthValidationRule(MIN_QUESTION_LENGTH)}
        label={`${about.comment}*`}
        error={errors.question?.message}
        testID="TEXT_AREA"
        component={(field) => <Textarea {...field} />}
      />
      <Spacer />
      <ConsentField control={control} name="agree" testID="CHECKBOX" />
      <ButtonWithText
        text={about.send}
        isLoading={isSending}
        disabled={!isValid || !chosen || isSending}
        onPress={() => void submit()}
      />
    </FullScreenBackLayout>
  );
}

/** The same in both languages. */
function Introduction() {
  return (
    <Typography size={14} colorVariant="SecondaryText">
      Вы можете задать все интересующие вас вопросы, позвонив на горячую линию ARVEL по номеру{' '}
      <HotLine phone={buildConfig.REACT_ARVEL_PHONE} /> или LUNARO по номеру{' '}
      <HotLine phone={buildConfig.REACT_LUNARO_PHONE} /> или заполнив форму ниже.
    </Typography>
  );
}

function HotLine({ phone }: { phone: string }) {
  return <PressableRun onPress={() => dial(phone)}>{phone}</PressableRun>;
}
