import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { AuthServiceEnum } from '@/services/auth/signIn/AuthServiceEnum';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { FormField } from '@/ui/kit/forms/FormField';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { Spacer } from '@/ui/kit/forms/Spacer';

import { passwordFieldSettings } from '../signIn/fieldSettings';
import { isSubmittable } from '../signIn/isSubmittable';
import { PolicyLine } from '../signIn/PolicyLine';
import { SignInLayout } from '../signIn/SignInLayout';
import { TextWithLink } from '../signIn/TextWithLink';
import { usePasswordSignIn } from '../signIn/usePasswordSignIn';

/** Also opened when the user must sign in again. */
export function LoginByPhone() {
  const { labels, login } = useLocale().translations.auth;
  const { navigate } = useAppNavigation();
  const { control, formState, isBusy, submit } = usePasswordSignIn({
    defaultValues: { phone: '', password: '' },
    userField: 'phone',
    service: AuthServiceEnum.LoginByPhone,
    event: AnalyticsAuthEnum.LoginByPhone,
    logIn: (values, flow, signal) => IDPClientApi.completePhoneLoginFlow({ ...values, ...flow }, signal),
  });
  const { isSessionEnded = false } = useRouteParams('LoginByPhone')?.params ?? {};

  return (
    <SignInLayout heading={login.title} testID="LOGIN_BY_PHONE">
      {isSessionEnded && <Typography textAlign="center">{login.sessionEnded}</Typography>}
      <TextWithLink text={login.noAccount} link={login.createAccount} onPress={() => navigate('SignUp')} />
      <RootErrorMessage control={control} size={12} />
      <FormField
        control={control}
        name="phone"
        label={labels.phone}
        {...phoneFieldSettings}
        autoComplete="username"
      />
      <FormField
        control={control}
        name="password"
        label={labels.password}
        autoComplete="current-password"
        testID="PASSWORD_INPUT"
        onSubmitEditing={formState.isSubmitting ? undefined : submit}
        {...passwordFieldSettings}
      />
      <TypographicButton isLoading={isBusy} isDisabled={!isSubmittable(formState)} onClick={submit}>
        {login.login}
      </TypographicButton>
      <TypographicButton variant="secondary" onClick={() => navigate('LoginByDealer')}>
        {login.haveDealerCredentials}
      </TypographicButton>
      <PolicyLine buttonText={login.login} />
      <Spacer />
      <TextWithLink
        isCentered
        text={login.forgotPassword}
        link={login.recoverAccess}
        onPress={() => navigate('RecoverAccess')}
      />
    </SignInLayout>
  );
}
