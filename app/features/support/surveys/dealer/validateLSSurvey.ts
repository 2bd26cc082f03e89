/*
 * Computes the errors of a dealer survey from its values without keeping state, so it can run both
 * on render and inside a state update. The shown questions are listed first, then the fields of
 * each are merged into one flat record. A key with undefined means a shown field that is valid, so
 * test for the key to learn visibility and for the value to learn validity.
 */
import { localizedStrings } from '@/services/locale/localizedStrings';

import { AnswerType, type LSAnswer, type LSQuestion, type LSSurvey, hasTextAnswer } from './lsSurvey';
import {
  FAKE_GENERAL_QUESTION_ID,
  getChosenValue,
  getGeneralCommentQuestion,
  isAnswerValue,
  type LSValue,
  type LSValues,
  listShownQuestions,
} from './lsSurveyValues';

/** Keys are the shown fields with validation, values their errors. The key of a question's own field is its id. */
export type LSErrors = Record<string, string | undefined>;

/** Key of the text field that belongs to an answer. */
export const getTextField = ({ QuestionId }: LSQuestion, { AnswerId }: LSAnswer) =>
  `${QuestionId}.${AnswerId}.text`;

function validateQuestion(question: LSQuestion, value?: LSValue): LSErrors {
  const { about, errorBoundary } = localizedStrings;
  const { QuestionId, AnswerTypeId, answers } = question;
  const requireValue = (given: unknown) => (given ? undefined : about.thisFieldRequired);

  if (AnswerTypeId === AnswerType.Text) {
    // Without this exit, a follow-up that cannot have a text, and so starts as null, would fail
    // the check below.
    if (!hasTextAnswer(question)) return {};
    return { [QuestionId]: isAnswerValue(value) ? requireValue(value.text) : errorBoundary.title };
  }
  if (AnswerTypeId !== AnswerType.Single && AnswerTypeId !== AnswerType.Multiple) return {};
  if (typeof value === 'number') return { [QuestionId]: errorBoundary.title };

  const chosen = answers.filter((answer) => getChosenValue(value, answer));
  const errors = { [QuestionId]: requireValue(chosen.length) };
  // Just chosen answers get a text key: choosing text answer 5 of question 2 gives the keys '2'
  // and '2.5.text'.
  for (const answer of chosen) {
    if (answer.IsTextAnswer)
      errors[getTextField(question, answer)] = requireValue(getChosenValue(value, answer)?.text);
  }
  return errors;
}

export function validateLSSurvey(survey: LSSurvey, values: LSValues): LSErrors {
  const questions = listShownQuestions(survey, values);
  // The survey does not contain this question, so the presence of its value tells that it is
  // shown.
  if (values[FAKE_GENERAL_QUESTION_ID]) questions.push(getGeneralCommentQuestion());
  return Object.fromEntries(
    questions.flatMap((question) => Object.entries(validateQuestion(question, values[question.QuestionId]))),
  );
}
