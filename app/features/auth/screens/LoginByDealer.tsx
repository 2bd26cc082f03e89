import { Controller, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { AuthServiceEnum } from '@/services/auth/AuthServiceEnum';
import { IDPClientApi } from '@/services/auth/IDPClientApi';
import { useComplexLoginHandler } from '@/services/auth/useComplexLoginHandler';
import { useStoredCredentialsHelper } from '@/services/auth/useStoredCredentialsHelper';
import { passwordValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { Paragraph } from '@/ui/text/Paragraph';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { passwordFieldSettings } from '../signIn/fieldSettings';
import { FormError } from '../signIn/FormError';
import { PolicyLine } from '../signIn/PolicyLine';
import { SignInLayout } from '../signIn/SignInLayout';
import { TextWithLink } from '../signIn/TextWithLink';

const defaultValues = { login: '', password: '', brand: BrandConfigEnum.Arvel };

/** Signs in with the account that the dealer issued when the car was handed over. */
export function LoginByDealer() {
  const { labels, login: texts } = useLocale().translations.auth;
  const { altBackground, primary400BC } = useThemedStyles();
  const { navigate, popTo } = useAppNavigation();
  const { control, formState, getValues, handleSubmit, reset, setError } = useForm({
    mode: 'onTouched',
    defaultValues,
  });
  const { errors, isSubmitting } = formState;

  const saveCredentials = useStoredCredentialsHelper(AuthServiceEnum.LoginByDealer, (login, password) =>
    reset({ ...getValues(), login, password }, { keepDefaultValues: true }),
  );
  const { loginChallengeQuery, loginFlowQuery, handler } = useComplexLoginHandler<typeof defaultValues>(
    async ({ login, password, brand }, loginChallengeId, flowId) => {
      const credentials = { username: login, password, brand: brand.toLowerCase() };
      const answer = await IDPClientApi.completeDealerLoginFlow({ ...credentials, loginChallengeId, flowId });
      void trackAnalyticsEvent(AnalyticsAuthEnum.LoginByDealer);
      void saveCredentials(login, password);
      return answer;
    },
    setError,
  );
  const isBusy = isSubmitting || loginChallengeQuery.isLoading || loginFlowQuery.isLoading;
  const submit = () => void handleSubmit(handler)();

  return (
    <SignInLayout heading={texts.title} testID="LOGIN_BY_DEALER">
      <Paragraph>{texts.loginByDealerDescription}</Paragraph>
      <View style={[styles.hint, altBackground, primary400BC]}>
        <Typography size={14} colorVariant="SecondaryText">
          {texts.loginByDealerHint}
        </Typography>
      </View>
      <FormError message={errors.root?.message} />
      <Controller
        control={control}
        name="brand"
        render={({ field }) => (
          <BrandPicker showTavrin isNotNullable value={field.value} setValue={field.onChange} />
        )}
      />
      <LegacyController
        control={control}
        name="login"
        rules={requiredValidationRule}
        label={labels.login}
        error={errors.login?.message}
        autoComplete="username"
        returnKeyType="next"
        testID="LOGIN_INPUT"
      />
      <LegacyController
        control={control}
        name="password"
        rules={passwordValidationRule}
        label={labels.password}
        error={errors.password?.message}
        autoComplete="current-password"
        testID="PASSWORD_INPUT"
        onSubmitEditing={isBusy ? undefined : submit}
        {...passwordFieldSettings}
      />
      <Spacer />
      <TextWithLink isCentered link={texts.loginByPhone} onPress={() => popTo('LoginByPhone')} />
      <TypographicButton isLoading={isBusy} onClick={submit}>
        {texts.login}
      </TypographicButton>
      <PolicyLine buttonText={texts.login} />
      <Typography size={20}>{texts.didntGetPassword}</Typography>
      <Typography size={14} colorVariant="SecondaryText">
        {texts.howToGetPassword}
      </Typography>
      <TextWithLink isCentered link={texts.findDealer} onPress={() => navigate('DealersMap')} />
    </SignInLayout>
  );
}

const styles = StyleSheet.create({
  hint: {
    padding: 12,
    borderLeftWidth: 3,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
  },
});
