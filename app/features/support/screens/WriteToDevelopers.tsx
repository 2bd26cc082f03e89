import { useForm } from 'react-hook-form';

import type { CreateFeedbackFormDto } from '@/api/forms/FeedbackFormsApi';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsSupportEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { FeedbackFormsApi } from '@/services/backend/registry/forms';
import { userDevice } from '@/services/constants/userDevice';
import {
  emailValidationRule,
  requestReasonValidation,
  requiredValidationRule,
} from '@/services/constants/validationRules';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { useLocale } from '@/services/locale/useLocale';
import { makeOnce } from '@/services/query/makeOnce';
import { ActionCallbackModal } from '@/ui/kit/actionModal/ActionCallbackModal';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useLocalActionCallback } from '@/ui/kit/actionModal/useLocalActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { ConsentField } from '@/ui/kit/forms/ConsentField';
import { emailFieldSettings } from '@/ui/kit/forms/emailFieldSettings';
import { FormField } from '@/ui/kit/forms/FormField';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useSend } from '@/ui/kit/requests/useSend';

type Message = Omit<CreateFeedbackFormDto, 'appVersion' | 'device'>;

function write({ name, email, subject, description }: Message) {
  const bodyWithoutPersonalData = { subject, description, appVersion: '', device: userDevice };
  void trackAnalyticsEvent(AnalyticsSupportEnum.Developers, bodyWithoutPersonalData);
  return makeOnce(() =>
    FeedbackFormsApi.feedbackFormControllerCreate({ name, email, ...bodyWithoutPersonalData }),
  );
}

export function WriteToDevelopers() {
  const { about, alerts, common, profile, support } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { returnTo } = useSafeNavigation();
  const { showActionModal } = useActionCallback();
  // A local dialog: this modal screen would cover the app's own one.
  const { isVisible, options, showModal } = useLocalActionCallback();
  const showFailure = useErrorModal(showModal);
  const user = useAuth().userData?.ext;

  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: {
      name: user?.first_name ?? '',
      email: user?.email ?? '',
      subject: '',
      description: '',
      agree: false,
    },
  });

  const { send, isSending } = useSend(write, {
    once: {
      getKey: ({ subject }) => `message ${subject}`,
      getWay: () => ({ title: alerts.sentRequests.message }),
    },
    onSuccess: () => {
      returnTo('Tabs');
      void showActionModal({ variant: 'success', title: about.successRequest, buttonText: common.close });
    },
    onFailure: (failure) => showFailure(getServiceMessage(failure)),
  });
  const submit = handleSubmit((message) => send(message));

  return (
    <>
      <FullScreenBackLayout
        useKeyboardAwareScrollView
        useEffectsTheme={false}
        renderTopBar={<ModalTopBar title={support.writeToDevelopers} />}
        contentContainerStyle={[
          paddingBottomHorizontalGrow,
          sharedLayoutStyles.pt24,
          sharedLayoutStyles.gap12,
        ]}
      >
        <FormField
          hasStar
          control={control}
          name="name"
          rules={requiredValidationRule}
          label={profile.name}
          autoCapitalize="words"
          testID="NAME_INPUT"
        />
        <FormField
          hasStar
          control={control}
          name="email"
          rules={emailValidationRule}
          label={profile.email}
          testID="EMAIL_INPUT"
          {...emailFieldSettings}
        />
        <FormField
          hasStar
          control={control}
          name="subject"
          rules={requiredValidationRule}
          label={about.topic}
          testID="SUBJECT_INPUT"
        />
        <Typography fontWeight={600} style={sharedLayoutStyles.mt12}>
          {about.comment}
        </Typography>
        <FormField
          hasStar
          control={control}
          name="description"
          rules={requestReasonValidation}
          label={about.describeYourQuestion}
          testID="DESCRIPTION_INPUT"
          component={(field) => <Textarea {...field} />}
        />
        <Spacer />
        <ConsentField control={control} name="agree" testID="AGREE_CHECKBOX" />
        <ButtonWithText
          text={common.save}
          isLoading={isSending}
          disabled={!formState.isValid || isSending}
          onPress={() => void submit()}
        />
      </FullScreenBackLayout>
      <ActionCallbackModal {...options} isVisible={isVisible} />
    </>
  );
}
