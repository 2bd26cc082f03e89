import type { CustomSurveyDto } from '@/api/forms/surveyRecords';

import { isShownAtGrade, type ProcessedSurvey, type Question } from './questionTree';

export const DEFAULT_VALUE_SCORE = 10;

/** A grade, a text, the id of the chosen answer, or a record of checkboxes by answer id. */
export type SurveyValue = number | string | Record<string, boolean>;

/** Keys are question ids. No react-hook-form: it would turn ids with digits into arrays. */
export type SurveyValues = Record<string, SurveyValue>;

function getDefaultValue({ type, answers }: Question): SurveyValue {
  if (type === 'score') return DEFAULT_VALUE_SCORE;
  return type === 'checkbox' ? Object.fromEntries((answers ?? []).map(({ id }) => [id, false])) : '';
}

const listTree = (questions?: readonly Question[]): Question[] =>
  (questions ?? []).flatMap((question) => [question, ...listTree(question.childs)]);

export const getSurveyFormDefaultValues = (questions?: readonly Question[]): SurveyValues =>
  Object.fromEntries(listTree(questions).map((question) => [question.id, getDefaultValue(question)]));

export const isAnswerChosen = (value: SurveyValue | undefined, answerId: string): boolean =>
  typeof value === 'object' ? !!value[answerId] : value === answerId;

function listShownQuestions(survey: ProcessedSurvey, values: SurveyValues): Question[] {
  const listNested = ({ id, type, childs, answers }: Question): Question[] => {
    if (type === 'score') return (childs ?? []).filter((child) => isShownAtGrade(child, Number(values[id])));
    if (type !== 'checkbox' && type !== 'radio') return [];
    return (answers ?? [])
      .filter((answer) => isAnswerChosen(values[id], answer.id))
      .flatMap((answer) => survey.nestedQuestionsRecord[answer.id] ?? []);
  };
  const withNested = (question: Question): Question[] => [
    question,
    ...listNested(question).flatMap(withNested),
  ];
  return survey.questions.flatMap(withNested);
}

/** Resets questions that are not shown any more to their default values. */
export function resetHiddenAnswers(survey: ProcessedSurvey, values: SurveyValues): SurveyValues {
  const kept = getSurveyFormDefaultValues(survey.questions);
  for (const { id } of listShownQuestions(survey, values)) kept[id] = values[id] ?? '';
  return kept;
}

/** Omits questions without an answer. Grades are always included, even those of hidden questions. */
export const convertSurveyFormToDtoValue = (values: SurveyValues): CustomSurveyDto['questions'] =>
  Object.entries(values).flatMap(([id, given]) => {
    const value =
      typeof given === 'object' ? Object.keys(given).filter((answerId) => given[answerId]) : given;
    return (Array.isArray(value) ? value.length : value) ? [{ id, value }] : [];
  });

export function isSurveyComplete(survey: ProcessedSurvey, values: SurveyValues): boolean {
  const answered = new Set(convertSurveyFormToDtoValue(values).map(({ id }) => id));
  return listShownQuestions(survey, values).every(({ id, isRequired }) => !isRequired || answered.has(id));
}
