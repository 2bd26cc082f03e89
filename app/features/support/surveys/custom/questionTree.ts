import type { CustomSurvey, CustomSurveyQuestion } from '@/api/forms/surveyRecords';

/** The lowest and the highest grade at which a question is shown. */
interface GradeRange {
  from: number;
  to: number;
}

export interface Question extends Omit<CustomSurveyQuestion, 'childs' | 'triggerValue'> {
  childs?: Question[];
  triggerValue?: string | GradeRange | null;
}

/** By the id of an answer, the questions that are shown while it is chosen. */
export type NestedQuestionsRecord = Partial<Record<string, Question[]>>;

export interface ProcessedSurvey extends Omit<CustomSurvey, 'questions'> {
  questions: Question[];
  nestedQuestionsRecord: NestedQuestionsRecord;
}

/** Indexes the questions below choices, and turns the triggers below scores into ranges, in place. */
export function processQuestions(
  questions: readonly Question[],
  record: NestedQuestionsRecord = {},
  ownerType?: Question['type'],
): NestedQuestionsRecord {
  for (const question of questions) {
    const { childs, triggerValue, type } = question;
    if (childs) processQuestions(childs, record, type);
    if (!triggerValue || typeof triggerValue !== 'string') continue;

    if (ownerType === 'score') question.triggerValue = JSON.parse(triggerValue) as GradeRange;
    if (ownerType === 'checkbox' || ownerType === 'radio') {
      (record[triggerValue.slice(1, -1)] ??= []).push(question);
    }
  }
  return record;
}

export const isShownAtGrade = ({ triggerValue: range }: Question, grade: number): boolean =>
  !!range && typeof range === 'object' && range.from <= grade && grade <= range.to;
