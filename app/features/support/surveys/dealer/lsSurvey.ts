import type { LSSurveyAnswerRecord, LSSurveyInfo, LSSurveyQuestionRecord } from '@/api/garage/surveyRecords';

export enum AnswerType {
  Text = -1,
  Single = 2,
  Multiple = 3,
  Slider = 6,
}

export type LSAnswer = LSSurveyAnswerRecord;

export interface LSQuestion extends LSSurveyQuestionRecord {
  /** The dealer system also has other types. The app shows them without an input. */
  AnswerTypeId: AnswerType;
  answers: LSAnswer[];
  /** Follow-up questions. They have no follow-ups themselves. */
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

/** Converts the dealer system's flat lists to questions with answers and follow-up questions. */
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

/** A limit of null or 0 means no limit. If both limits are undefined, the follow-up does not depend on a grade. */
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

/** A text is sent as part of the question's first answer, so a question without one cannot have a text. */
export const hasTextAnswer = ({ answers: [first] }: LSQuestion): boolean =>
  !!first?.IsTextAnswer && !!first.AnswerId;
