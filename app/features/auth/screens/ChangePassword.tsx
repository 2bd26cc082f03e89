import { FormProvider, useForm } from 'react-hook-form';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { checkIsPinAuthValid } from '@/services/auth/pinUnlock';
import { useAuth } from '@/services/auth/useAuth';
import { LS_PWD_CHANGE_FAILED } from '@/services/constants/protocol';
import { getErrorBody } from '@/services/errors/apiErrorBody';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { OwnerCheck } from '../pin/OwnerCheck';
import { isSubmittable } from '../signIn/isSubmittable';
import { NewPasswordFields } from '../signIn/NewPasswordFields';
import { PolicyLine } from '../signIn/PolicyLine';
import { SignInLayout } from '../signIn/SignInLayout';
import { usePreventClosing } from '../usePreventClosing';

const defaultValues = { password: '', passwordAgain: '' };

/** Also the last step of an account recovery (`isLogin`). */
export function ChangePassword() {
  const { isLogin = false } = useRouteParams('ChangePassword') ?? {};
  const { title } = useLocale().translations.auth.changePassword;
  return (
    // After a recovery, the user has just entered an SMS code.
    <OwnerCheck isNeeded={!isLogin} title={title}>
      <NewPassword isLogin={isLogin} />
    </OwnerCheck>
  );
}

function NewPassword({ isLogin }: { isLogin: boolean }) {
  const { auth, common } = useLocale().translations;
  const navigation = useAppNavigation();
  const { whenFocused } = useSafeNavigation();
  // After a recovery, the previous screens are for guests only.
  const release = usePreventClosing(isLogin);
  const { setIsPinAuth } = useAuth();
  const showSuccess = useSuccessToast();
  const form = useForm({ mode: 'onTouched', defaultValues });
  const { isSubmitting } = form.formState;

  const goOn = () => {
    release();
    if (!isLogin) {
      navigation.goBack();
    } else if (checkIsPinAuthValid()) {
      setIsPinAuth(true);
      navigation.popTo('Tabs', { screen: 'News' });
    } else {
      navigation.replace('Lock');
    }
  };
  const explain = (failure: unknown) => {
    const { code, message } = getErrorBody(failure) ?? {};
    return code === ErrorCodesEnum.PasswordChangeFailed && message === LS_PWD_CHANGE_FAILED
      ? auth.errors.byLabel.cannotChangeLSPassword
      : getFailureText(failure);
  };
  const { send: change } = useSend(
    ({ password }: typeof defaultValues) => IDPClientApi.changePassword({ password }),
    {
      onSuccess: () => {
        void trackAnalyticsEvent(AnalyticsAuthEnum.ChangePassword);
        showSuccess(auth.changePassword.success);
        whenFocused(goOn);
      },
      onFailure: (failure) => form.setError('root', { message: explain(failure) }),
    },
  );
  const submit = () => void form.handleSubmit(change)();

  return (
    <SignInLayout
      heading={auth.changePassword.title}
      renderTopBar={<ModalTopBar onClose={goOn} />}
      contentContainerStyle={sharedLayoutStyles.justifyCenter}
      testID="CHANGE_PASSWORD"
    >
      <Typography colorVariant="SecondaryText">{auth.changePassword.description}</Typography>
      <FormProvider {...form}>
        <NewPasswordFields onSubmitEditing={isSubmitting ? undefined : submit} />
      </FormProvider>
      <RootErrorMessage control={form.control} size={12} />
      <TypographicButton
        isLoading={isSubmitting}
        isDisabled={!isSubmittable(form.formState)}
        onClick={submit}
      >
        {common.apply}
      </TypographicButton>
      <PolicyLine buttonText={common.apply} />
    </SignInLayout>
  );
}
