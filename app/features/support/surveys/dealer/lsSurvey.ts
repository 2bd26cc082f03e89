import type { LSSurveyAnswerRecord, LSSurveyInfo, LSSurveyQuestionRecord } from '@/api/garage/surveyRecords';

export enum AnswerType {
  Text = -1,
  Single = 2,
  Multiple = 3,
  Slider = 6,
}

export type LSAnswer = LSSurveyAnswerRecord;

export interface LSQuestion extends LSSurveyQuestionRecord {
  /** The dealer system knows further types, which take no answer here. */
  AnswerTypeId: AnswerType;
  answers: LSAnswer[];
  /** Follow-ups, which have none of their own. */
  relatedQuestions?: LSQuestion[];
}

export interface LSSurvey extends LSSurveyInfo {
  primaryQuestions: LSQuestion[];
}

function getGroupedItems<Item>(
  items: Item[] | null | undefined,
  getKey: (item: Item) => string | null | undefined,
) {
  const groups: Partial<Record<string, Item[]>> = {};
  for (const item of items ?? []) {
    const key = getKey(item);
    if (key) (groups[key] ??= []).push(item);
  }
  return groups;
}

/** Makes a tree of two levels of the dealer system's flat lists. */
export function processLSSurvey(survey: LSSurveyInfo): LSSurvey {
  const answersByQuestion = {
    ...getGroupedItems(survey.PossibleAnswerModelList, ({ QuestionId }) => QuestionId),
    ...getGroupedItems(survey.PrimaryAnswerModelList, ({ QuestionId }) => QuestionId),
  };
  const followUps = getGroupedItems(
    survey.SecondaryQuestionModelList,
    ({ MasterQuestionId }) => MasterQuestionId,
  );

  const withAnswers = (question: LSSurveyQuestionRecord): LSQuestion => {
    const answers = answersByQuestion[question.QuestionId] ?? [];
    const isText = answers.length === 1 && answers[0]?.IsTextAnswer;
    return { ...question, answers, AnswerTypeId: isText ? AnswerType.Text : question.AnswerTypeId };
  };

  return {
    ...survey,
    primaryQuestions: (survey.PrimaryQuestionModelList ?? []).map((question) => ({
      ...withAnswers(question),
      relatedQuestions: (followUps[question.QuestionId] ?? []).map(withAnswers),
    })),
  };
}

/** A bound of null or 0 leaves its side open; a follow-up without any bound does not belong to a grade. */
export const getFollowUpsAtGrade = ({ relatedQuestions = [] }: LSQuestion, grade: number): LSQuestion[] =>
  relatedQuestions.filter(
    ({ HappyIndexMin: min, HappyIndexMax: max }) =>
      (min !== undefined || max !== undefined) && (min || -1) <= grade && grade <= (max || Infinity),
  );

export const getFollowUpsOfAnswer = (
  { relatedQuestions = [] }: LSQuestion,
  { AnswerId }: LSAnswer,
): LSQuestion[] =>
  relatedQuestions.filter(({ MasterQuestionAnswerId }) => MasterQuestionAnswerId === AnswerId);

/** Whether a text question has the answer under which its text is sent. */
export const takesText = ({ answers: [first] }: LSQuestion): boolean =>
  !!first?.IsTextAnswer && !!first.AnswerId;
