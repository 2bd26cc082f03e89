import { useAppSurveyOnboarding } from './useAppSurveyOnboarding';
import { useCSIFeedbackOnboarding } from './useCSIFeedbackOnboarding';
import { useDealerConfirmOnboarding } from './useDealerConfirmOnboarding';
import { useProfileAuthModalOnboarding } from './useProfileAuthModalOnboarding';

/** Prompts that may open above the tabs after a start, in this order. */
export function useStartupPrompts(): void {
  useAppSurveyOnboarding();
  useCSIFeedbackOnboarding();
  useDealerConfirmOnboarding();
  useProfileAuthModalOnboarding();
}
