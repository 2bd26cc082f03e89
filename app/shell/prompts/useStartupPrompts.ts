import { useAppSurveyOnboarding } from './useAppSurveyOnboarding';
import { useCSIFeedbackOnboarding } from './useCSIFeedbackOnboarding';
import { useDealerConfirmOnboarding } from './useDealerConfirmOnboarding';
import { useProfileAuthModalOnboarding } from './useProfileAuthModalOnboarding';

/** What the app may put before the tabs after a start, in the order in which it comes up. */
export function useStartupPrompts(): void {
  useAppSurveyOnboarding();
  useCSIFeedbackOnboarding();
  useDealerConfirmOnboarding();
  useProfileAuthModalOnboarding();
}
