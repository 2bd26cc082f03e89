import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import carAnimation from '@/assets/animations/carAnimation.json';
import { ProfileSetupStepsEnum } from '@/features/profile/ProfileSetupStepsEnum';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { SignInLayout } from '../signIn/SignInLayout';
import { usePreventClosing } from '../usePreventClosing';

export function SuccessfulSignUp() {
  const { auth, common } = useLocale().translations;
  const { primary400Lottie } = useAppTheme();
  const navigation = useAppNavigation();
  // The previous screen is a form for guests.
  const release = usePreventClosing(useIsFocused());

  const skipSetup = () => {
    void trackAnalyticsEvent(AnalyticsAuthEnum.SkipAccountSetup);
    release();
    navigation.replace('Lock');
  };

  return (
    <SignInLayout heading={auth.login.title} isBackHidden testID="SUCCESSFUL_SIGN_UP">
      <Spacer />
      <Typography size={22} textAlign="center" colorVariant="primary400">
        {auth.signup.success}
      </Typography>
      <VectorAnimation source={carAnimation} speed={0.8} colorFilters={primary400Lottie} style={styles.car} />
      <Spacer />
      <TypographicButton
        onClick={() =>
          navigation.navigate('SetupAccount', { step: ProfileSetupStepsEnum.PersonalInformation })
        }
      >
        {auth.signup.continueSetup}
      </TypographicButton>
      <TypographicButton variant="secondary" onClick={skipSetup}>
        {common.later}
      </TypographicButton>
    </SignInLayout>
  );
}

const styles = StyleSheet.create({ car: { width: '100%', height: 100, marginTop: 15 } });
