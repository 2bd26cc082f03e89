import { Controller } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { AuthServiceEnum } from '@/services/auth/signIn/AuthServiceEnum';
import { passwordValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { FormField } from '@/ui/kit/forms/FormField';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { Paragraph } from '@/ui/text/Paragraph';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { passwordFieldSettings } from '../signIn/fieldSettings';
import { PolicyLine } from '../signIn/PolicyLine';
import { SignInLayout } from '../signIn/SignInLayout';
import { TextWithLink } from '../signIn/TextWithLink';
import { usePasswordSignIn } from '../signIn/usePasswordSignIn';

/** For accounts that a dealer has created when the car was handed over. */
export function LoginByDealer() {
  const { labels, login: texts } = useLocale().translations.auth;
  const { altBackground, primary400BC } = useThemedStyles();
  const { navigate, popTo } = useAppNavigation();
  const { control, formState, isBusy, submit } = usePasswordSignIn({
    defaultValues: { login: '', password: '', brand: BrandConfigEnum.Arvel },
    userField: 'login',
    service: AuthServiceEnum.LoginByDealer,
    event: AnalyticsAuthEnum.LoginByDealer,
    logIn: ({ login: username, password, brand }, flow, signal) =>
      IDPClientApi.completeDealerLoginFlow(
        { username, password, brand: brand.toLowerCase(), ...flow },
        signal,
      ),
  });

  return (
    <SignInLayout heading={texts.title} testID="LOGIN_BY_DEALER">
      <Paragraph>{texts.loginByDealerDescription}</Paragraph>
      <View style={[styles.hint, altBackground, primary400BC]}>
        <Typography size={14} colorVariant="SecondaryText">
          {texts.loginByDealerHint}
        </Typography>
      </View>
      <RootErrorMessage control={control} size={12} />
      <Controller
        control={control}
        name="brand"
        render={({ field }) => (
          <BrandPicker showTavrin isNotNullable value={field.value} setValue={field.onChange} />
        )}
      />
      <FormField
        control={control}
        name="login"
        rules={requiredValidationRule}
        label={labels.login}
        autoComplete="username"
        returnKeyType="next"
        testID="LOGIN_INPUT"
      />
      <FormField
        control={control}
        name="password"
        rules={passwordValidationRule}
        label={labels.password}
        autoComplete="current-password"
        testID="PASSWORD_INPUT"
        onSubmitEditing={formState.isSubmitting ? undefined : submit}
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
