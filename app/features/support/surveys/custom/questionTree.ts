import type { CustomSurvey, CustomSurveyQuestion } from '@/api/forms/surveyRecords';

/** A nested question is shown for grades in this range, including both ends. */
interface GradeRange {
  from: number;
  to: number;
}

export interface Question extends Omit<CustomSurveyQuestion, 'childs' | 'triggerValue'> {
  childs?: Question[];
  triggerValue?: string | GradeRange | null;
}

/** Keys are answer ids, values are the questions shown while that answer is chosen. */
export type NestedQuestionsRecord = Partial<Record<string, Question[]>>;

export interface ProcessedSurvey extends Omit<CustomSurvey, 'questions'> {
  questions: Question[];
  nestedQuestionsRecord: NestedQuestionsRecord;
}

/** Collects nested questions by answer id. Mutates `questions`: parses `triggerValue` below score questions. */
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
