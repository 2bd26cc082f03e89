import { localizedStrings } from '@/services/locale/localizedStrings';
import { getPositiveGradesSlider } from '@/services/utils/values';

import {
  AnswerType,
  getFollowUpsAtGrade,
  getFollowUpsOfAnswer,
  type LSAnswer,
  type LSQuestion,
  type LSSurvey,
  takesText,
} from './lsSurvey';

/** Question and answer id of the general comment, which the app asks for by itself. */
export const FAKE_GENERAL_QUESTION_ID = '_fake_';
const LS_DEFAULT_SLIDER_SCORE = 10;

export interface LSAnswerValue {
  answerId: string;
  text: string;
  /** The answer is chosen. */
  isEnabled: boolean;
}

export type LSAnswerValues = Record<string, LSAnswerValue>;

/** A grade; a text or the one chosen answer; every answer of a multiple choice by its id. */
export type LSValue = number | LSAnswerValue | LSAnswerValues | null;

/** By question id, of the questions on show. Not in the form library, which would make arrays of ids of digits. */
export type LSValues = Partial<Record<string, LSValue>>;

export const isAnswerValue = (value?: LSValue): value is LSAnswerValue =>
  !!value && typeof value === 'object' && typeof value.answerId === 'string';

export const isAnswerValues = (value?: LSValue): value is LSAnswerValues =>
  !!value && typeof value === 'object' && !isAnswerValue(value);

/** What a choice holds for this answer, while it is chosen. */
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

/** Where a top-level question starts: with what the dealer system has filled in. */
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

/** Where a question starts that an answer brings up. */
function getFollowUpValue(question: LSQuestion): LSValue {
  const { AnswerTypeId, answers } = question;
  if (AnswerTypeId === AnswerType.Single) return null;
  if (AnswerTypeId === AnswerType.Text)
    return takesText(question) ? { ...toValue(answers[0]), isEnabled: true } : null;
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

/** The top-level questions, each with the follow-ups that its answer brings up. */
export const listShownQuestions = ({ primaryQuestions }: LSSurvey, values: LSValues): LSQuestion[] =>
  primaryQuestions
    .flatMap((question) => [question, ...getShownFollowUps(question, values[question.QuestionId])])
    .filter(hasId);

/** Drops the values of questions that have left the screen, and gives those that have come their first. */
export function settleValues(survey: LSSurvey, values: LSValues): LSValues {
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
  settleValues(
    survey,
    Object.fromEntries(
      survey.primaryQuestions.map((question) => [question.QuestionId, getFormValueFromQuestion(question)]),
    ),
  );
