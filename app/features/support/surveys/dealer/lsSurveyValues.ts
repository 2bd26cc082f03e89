import { localizedStrings } from '@/services/locale/localizedStrings';
import { getPositiveGradesSlider } from '@/services/utils/values';

import {
  AnswerType,
  getFollowUpsAtGrade,
  getFollowUpsOfAnswer,
  type LSAnswer,
  type LSQuestion,
  type LSSurvey,
  hasTextAnswer,
} from './lsSurvey';

/** Question and answer id of the general comment. The app adds this question, not the dealer system. */
export const FAKE_GENERAL_QUESTION_ID = '_fake_';
const LS_DEFAULT_SLIDER_SCORE = 10;

export interface LSAnswerValue {
  answerId: string;
  text: string;
  /** Whether the answer is chosen. */
  isEnabled: boolean;
}

export type LSAnswerValues = Record<string, LSAnswerValue>;

/** A number for a grade, one answer for a text or a single choice, a record by answer id for a multiple choice. */
export type LSValue = number | LSAnswerValue | LSAnswerValues | null;

/** Keys are ids of the shown questions. No react-hook-form: it would turn ids with digits into arrays. */
export type LSValues = Partial<Record<string, LSValue>>;

export const isAnswerValue = (value?: LSValue): value is LSAnswerValue =>
  !!value && typeof value === 'object' && typeof value.answerId === 'string';

export const isAnswerValues = (value?: LSValue): value is LSAnswerValues =>
  !!value && typeof value === 'object' && !isAnswerValue(value);

/** Returns the value of this answer, or undefined if it is not chosen. */
export function getChosenValue(
  value: LSValue | undefined,
  { AnswerId }: LSAnswer,
): LSAnswerValue | undefined {
  if (isAnswerValues(value)) return value[AnswerId]?.isEnabled ? value[AnswerId] : undefined;
  return isAnswerValue(value) && !!AnswerId && value.answerId === AnswerId ? value : undefined;
}

export const getGeneralCommentQuestion = (): LSQuestion => ({
  QuestionId: FAKE_GENERAL_QUESTION_ID,
  AnswerTypeId: AnswerType.Text,
  Descr: localizedStrings.carService.survey.surprisedQuestion,
  answers: [
    {
      QuestionId: FAKE_GENERAL_QUESTION_ID,
      AnswerId: FAKE_GENERAL_QUESTION_ID,
      Descr: '',
      IsTextAnswer: true,
    },
  ],
});

const toValue = (answer?: LSAnswer): LSAnswerValue => ({
  answerId: answer?.AnswerId ?? '',
  text: answer?.TextValue ?? '',
  isEnabled: !!answer?.IsChecked,
});

/** Initial value of a top-level question, including answers that the dealer system has filled in. */
function getFormValueFromQuestion({ AnswerTypeId, answers }: LSQuestion): LSValue {
  switch (AnswerTypeId) {
    case AnswerType.Slider:
      return LS_DEFAULT_SLIDER_SCORE;
    case AnswerType.Multiple:
      return Object.fromEntries(answers.map((answer) => [answer.AnswerId, toValue(answer)]));
    case AnswerType.Single: {
      const chosen = answers.find(({ IsChecked }) => IsChecked);
      return chosen ? toValue(chosen) : null;
    }
    case AnswerType.Text:
      return toValue(answers[0]);
    default:
      return null;
  }
}

/** Initial value of a follow-up question. */
function getFollowUpValue(question: LSQuestion): LSValue {
  const { AnswerTypeId, answers } = question;
  if (AnswerTypeId === AnswerType.Single) return null;
  if (AnswerTypeId === AnswerType.Text)
    return hasTextAnswer(question) ? { ...toValue(answers[0]), isEnabled: true } : null;
  return getFormValueFromQuestion({
    ...question,
    answers: answers.map((answer) => ({ ...answer, TextValue: '' })),
  });
}

function getShownFollowUps(question: LSQuestion, value?: LSValue): LSQuestion[] {
  if (typeof value === 'number') return getFollowUpsAtGrade(question, value);
  if (question.AnswerTypeId === AnswerType.Text) return [];
  return question.answers
    .filter((answer) => getChosenValue(value, answer))
    .flatMap((answer) => getFollowUpsOfAnswer(question, answer));
}

const hasId = ({ QuestionId }: LSQuestion) => !!QuestionId;

/** Returns the top-level questions, each followed by its visible follow-up questions. */
export const listShownQuestions = ({ primaryQuestions }: LSSurvey, values: LSValues): LSQuestion[] =>
  primaryQuestions
    .flatMap((question) => [question, ...getShownFollowUps(question, values[question.QuestionId])])
    .filter(hasId);

/** Removes values of questions that are hidden now, and adds initial values for newly shown ones. */
export function updateShownValues(survey: LSSurvey, values: LSValues): LSValues {
  const settled: LSValues = {};
  const take = (question: LSQuestion) => {
    const value = values[question.QuestionId];
    settled[question.QuestionId] = value === undefined ? getFollowUpValue(question) : value;
  };
  listShownQuestions(survey, values).forEach(take);
  const grades = Object.values(settled).filter((value) => typeof value === 'number');
  if (getPositiveGradesSlider(grades)) take(getGeneralCommentQuestion());
  return settled;
}

export const getLSSurveyFormDefaultValues = (survey: LSSurvey): LSValues =>
  updateShownValues(
    survey,
    Object.fromEntries(
      survey.primaryQuestions.map((question) => [question.QuestionId, getFormValueFromQuestion(question)]),
    ),
  );
