/*
 * Shares the form's values, setter and nested questions with components at any depth. The `null`
 * default reveals a missing provider, so the hook throws instead of returning an unusable form.
 */
import { createContext, useContext } from 'react';

import type { NestedQuestionsRecord } from './questionTree';
import type { SurveyValue, SurveyValues } from './surveyAnswers';

interface SurveyFormState {
  values: SurveyValues;
  setValue: (questionId: string, value: SurveyValue) => void;
  nestedQuestionsRecord: NestedQuestionsRecord;
}

export const SurveyFormContext = createContext<SurveyFormState | null>(null);

export function useSurveyForm(): SurveyFormState {
  const form = useContext(SurveyFormContext);
  if (!form) throw new Error('useSurveyForm must be used inside SurveyForm');
  return form;
}
