import { localizedStrings } from '@/services/locale/localizedStrings';

import { AnswerType, type LSAnswer, type LSQuestion, type LSSurvey, takesText } from './lsSurvey';
import {
  FAKE_GENERAL_QUESTION_ID,
  getChosenValue,
  getGeneralCommentQuestion,
  isAnswerValue,
  type LSValue,
  type LSValues,
  listShownQuestions,
} from './lsSurveyValues';

/** Every field on show that can be wrong, with its message while it is. A question's field is its id. */
export type LSErrors = Record<string, string | undefined>;

/** The field of the free text that a chosen answer takes. */
export const getTextField = ({ QuestionId }: LSQuestion, { AnswerId }: LSAnswer) =>
  `${QuestionId}.${AnswerId}.text`;

function validateQuestion(question: LSQuestion, value?: LSValue): LSErrors {
  const { about, errorBoundary } = localizedStrings;
  const { QuestionId, AnswerTypeId, answers } = question;
  const demand = (given: unknown) => (given ? undefined : about.thisFieldRequired);

  if (AnswerTypeId === AnswerType.Text) {
    if (!takesText(question)) return {};
    return { [QuestionId]: isAnswerValue(value) ? demand(value.text) : errorBoundary.title };
  }
  if (AnswerTypeId !== AnswerType.Single && AnswerTypeId !== AnswerType.Multiple) return {};
  if (typeof value === 'number') return { [QuestionId]: errorBoundary.title };

  const chosen = answers.filter((answer) => getChosenValue(value, answer));
  const errors = { [QuestionId]: demand(chosen.length) };
  for (const answer of chosen) {
    if (answer.IsTextAnswer)
      errors[getTextField(question, answer)] = demand(getChosenValue(value, answer)?.text);
  }
  return errors;
}

export function validateLSSurvey(survey: LSSurvey, values: LSValues): LSErrors {
  const questions = listShownQuestions(survey, values);
  if (values[FAKE_GENERAL_QUESTION_ID]) questions.push(getGeneralCommentQuestion());
  return Object.fromEntries(
    questions.flatMap((question) => Object.entries(validateQuestion(question, values[question.QuestionId]))),
  );
}
