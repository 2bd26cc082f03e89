import type { ComponentProps } from 'react';

import { OnboardingLayout } from '@/features/auth/onboarding/OnboardingLayout';
import { OnboardingSlide } from '@/features/auth/onboarding/OnboardingSlide';
import { useLightStatusBarOnStartup } from '@/navigation/useLightStatusBarOnStartup';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

interface SurveyIntroProps extends ComponentProps<typeof OnboardingSlide> {
  buttonText: string;
  onStart: () => void;
}

export function SurveyIntro({ buttonText, onStart, ...slide }: SurveyIntroProps) {
  useLightStatusBarOnStartup();
  return (
    <OnboardingLayout
      content={<OnboardingSlide {...slide} />}
      bottomContent={
        <TypographicButton style={sharedLayoutStyles.mt24} onClick={onStart}>
          {buttonText}
        </TypographicButton>
      }
    />
  );
}
