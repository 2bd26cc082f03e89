import { useState } from 'react';

import type { LSQuestion, LSSurvey } from './lsSurvey';
import {
  getLSSurveyFormDefaultValues,
  listShownQuestions,
  type LSValue,
  updateShownValues,
} from './lsSurveyValues';
import { getTextField, validateLSSurvey } from './validateLSSurvey';

export type LSSurveyFormState = ReturnType<typeof useLSSurveyForm>;

/** Form state of a dealer's survey. A field shows its error only after blur or after an attempt to send. */
export function useLSSurveyForm(survey: LSSurvey) {
  const [{ values, checkedFields }, setState] = useState(() => ({
    values: getLSSurveyFormDefaultValues(survey),
    checkedFields: [] as string[],
  }));
  const errors = validateLSSurvey(survey, values);

  const setValue = (questionId: string, value: LSValue) =>
    setState((state) => {
      const next = updateShownValues(survey, { ...state.values, [questionId]: value });
      // Forget hidden fields, so that they show no error when they appear again.
      const shownFields = validateLSSurvey(survey, next);
      return { values: next, checkedFields: state.checkedFields.filter((field) => field in shownFields) };
    });

  const check = (...fields: string[]) =>
    setState((state) => ({ ...state, checkedFields: [...new Set([...state.checkedFields, ...fields])] }));

  const getError = (field: string) => (checkedFields.includes(field) ? errors[field] : undefined);
  const hasError = (question: LSQuestion) =>
    [question.QuestionId, ...question.answers.map((answer) => getTextField(question, answer))].some(getError);

  return {
    values,
    setValue,
    check,
    getError,
    /** The first question that shows an error. Excludes the general comment, which the app adds. */
    failedQuestion: listShownQuestions(survey, values).find(hasError),
    /** Shows all errors. Returns true if the form is valid. */
    checkAll: () => {
      check(...Object.keys(errors));
      return !Object.values(errors).some(Boolean);
    },
  };
}
