import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { showFormErrors } from '@/services/auth/signIn/loginErrors';
import {
  getSignUpFlowQueryKey,
  signUpFlowQueryOptions,
  useSignUpFlowQuery,
} from '@/services/auth/signIn/loginQueries';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { usernameRegExp } from '@/ui/text/textLinks';

import { FieldInputWithAvailabilityCheck } from '../signIn/FieldInputWithAvailabilityCheck';
import { NewPasswordFields } from '../signIn/NewPasswordFields';
import { PolicyLine } from '../signIn/PolicyLine';
import { SignInLayout } from '../signIn/SignInLayout';
import { getSignUpErrors } from '../signIn/signUpErrors';

const { REFERRER_CODE, REFERRER_ID } = GeneralStorageKeysEnum;
const defaultValues = { username: '', phone: '', password: '', passwordAgain: '' };
type Values = typeof defaultValues;

export function SignUp() {
  const { auth, profile } = useLocale().translations;
  const navigation = useAppNavigation();
  const client = useQueryClient();
  const form = useForm({ mode: 'onTouched', defaultValues });
  const { isSubmitting, isValidating } = form.formState;
  const referrerCode = storage.general.getString(REFERRER_CODE) || undefined;

  const isOpening = useSignUpFlowQuery({ enabled: false }).isLoading;
  useEffect(() => void client.prefetchQuery(signUpFlowQueryOptions), [client]);

  const createAccount = async ({ username, phone, password }: Values) => {
    const { id: flowId } = await client.fetchQuery(signUpFlowQueryOptions);
    // Even without a response, the service may have used it. It rejects a used flow as expired.
    client.removeQueries({ queryKey: getSignUpFlowQueryKey() });
    const referrerId = storage.general.getString(REFERRER_ID) || undefined;
    const body = { flowId, username, phone, password, referrerCode, referrerId };
    return (await IDPClientApi.completeSignUpFlow(body)).data.user.id;
  };
  const { send: signUp } = useSend(createAccount, {
    onSuccess: (userId) => {
      void trackAnalyticsEvent(AnalyticsAuthEnum.SignUp);
      storage.general.delete(REFERRER_CODE);
      storage.general.delete(REFERRER_ID);
      // The account exists now, so its phone must be verified even if the user has left this screen.
      const open = navigation.isFocused() ? navigation.replace : navigation.navigate;
      open('PhoneVerification', { type: 'login', isRegistration: true, userId });
    },
    onFailure: (failure, values) => showFormErrors(getSignUpErrors(failure), values, form.setError),
  });
  const isBusy = isSubmitting || isOpening;
  const submit = () => void form.handleSubmit(signUp)();

  return (
    <SignInLayout heading={auth.login.title} testID="SIGN_UP">
      <Typography size={14} colorVariant="SecondaryText" style={sharedLayoutStyles.mb8}>
        {auth.signup.description}
      </Typography>
      <FormProvider {...form}>
        <FieldInputWithAvailabilityCheck<Values>
          fieldName="username"
          rules={{
            ...requiredValidationRule,
            validate: (value) => usernameRegExp.test(String(value)) || auth.errors.byLabel.invalidUsername,
          }}
          cannotUseError={auth.errors.byLabel.usernameNotAvailable}
          label={auth.labels.username}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="username"
          returnKeyType="next"
          testID="USERNAME_INPUT"
        />
        <FieldInputWithAvailabilityCheck<Values>
          fieldName="phone"
          mode="phone"
          cannotUseError={profile.phoneChange.cannotUsePhone}
          label={auth.labels.phone}
          {...phoneFieldSettings}
        />
        <NewPasswordFields onSubmitEditing={isSubmitting ? undefined : submit} />
      </FormProvider>
      {referrerCode && (
        <Typography textAlign="center">
          {`${auth.signup.referrerCode}: `}
          <Typography colorVariant="primary400">{referrerCode}</Typography>
        </Typography>
      )}
      <RootErrorMessage control={form.control} size={12} />
      <PolicyLine buttonText={auth.signup.sendCode} />
      <TypographicButton isLoading={isBusy} isDisabled={isValidating && !isBusy} onClick={submit}>
        {auth.signup.sendCode}
      </TypographicButton>
    </SignInLayout>
  );
}
