import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { SignInLayout } from '@/features/auth/signIn/SignInLayout';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { ProfileSetupStepsEnum } from '../ProfileSetupStepsEnum';
import { SetupAccountPersonalStep } from '../setup/SetupAccountPersonalStep';
import { SetupAccountPrivacyStep } from '../setup/SetupAccountPrivacyStep';
import { SetupAccountRecommendationsStep } from '../setup/SetupAccountRecommendationsStep';
import { StepperWithDots } from '../setup/StepperWithDots';
import { useSetNextSetupAccountStep } from '../setup/useSetNextSetupAccountStep';

const bodies: Partial<Record<number, ComponentType>> = {
  [ProfileSetupStepsEnum.PersonalInformation]: SetupAccountPersonalStep,
  [ProfileSetupStepsEnum.Privacy]: SetupAccountPrivacyStep,
  [ProfileSetupStepsEnum.Recommendations]: SetupAccountRecommendationsStep,
};

/** Set-up of a new account. Each step is a separate screen in the stack. */
export function SetupAccount() {
  const { auth, common, profile } = useLocale().translations;
  const { step } = useRouteParams('SetupAccount');
  const openNextStep = useSetNextSetupAccountStep();
  const Body = bodies[step];

  return (
    <SignInLayout
      heading={auth.login.title}
      testID={`SETUP_ACCOUNT.${step}`}
      contentContainerStyle={styles.page}
    >
      <StepperWithDots optionLabels={profile.setup.steps} activeStep={step} />
      <Typography colorVariant="SecondaryText" style={sharedLayoutStyles.mb8}>
        {profile.setup.description[step]}
      </Typography>
      {Body && <Body />}
      <TypographicButton variant="secondary" onClick={openNextStep}>
        {common.skip}
      </TypographicButton>
    </SignInLayout>
  );
}

const styles = StyleSheet.create({ page: { gap: 10 } });
