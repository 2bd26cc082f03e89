import { useEffect } from 'react';

import { finishStartupPromptCheck } from '@/navigation/gates';
import { aLogger } from '@/services/logger/aLogger';

import { checkAppSurvey } from './checkAppSurvey';

export function useAppSurveyOnboarding(): void {
  useEffect(() => {
    checkAppSurvey()
      .catch((failure) => aLogger.warn(failure, 'Warning: app survey not checked'))
      // Also after a failure, because the other prompts wait for this check.
      .finally(finishStartupPromptCheck);
  }, []);
}
