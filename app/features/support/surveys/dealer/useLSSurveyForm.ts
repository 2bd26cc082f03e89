import { useState } from 'react';

import type { LSQuestion, LSSurvey } from './lsSurvey';
import {
  getLSSurveyFormDefaultValues,
  listShownQuestions,
  type LSValue,
  settleValues,
} from './lsSurveyValues';
import { getTextField, validateLSSurvey } from './validateLSSurvey';

export type LSSurveyFormState = ReturnType<typeof useLSSurveyForm>;

/** The answers to a dealer's survey. A field shows its error once it has been left or a send was tried. */
export function useLSSurveyForm(survey: LSSurvey) {
  const [{ values, checkedFields }, setState] = useState(() => ({
    values: getLSSurveyFormDefaultValues(survey),
    checkedFields: [] as string[],
  }));
  const errors = validateLSSurvey(survey, values);

  const setValue = (questionId: string, value: LSValue) =>
    setState((state) => {
      const next = settleValues(survey, { ...state.values, [questionId]: value });
      // A field that comes back starts without its message.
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
    /** The first of the dealer's questions that shows an error. */
    failedQuestion: listShownQuestions(survey, values).find(hasError),
    /** Shows every error, and tells whether there is none. */
    checkAll: () => {
      check(...Object.keys(errors));
      return !Object.values(errors).some(Boolean);
    },
  };
}
