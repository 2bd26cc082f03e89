export interface LSSurveyQuestionRecord {
  QuestionId: string;
  /** 2 single choice, 3 multiple choice, 6 score. */
  AnswerTypeId: number;
  Descr: string;
  /** Only in a follow-up question: it is shown if this question got this answer. */
  MasterQuestionId?: string | null;
  MasterQuestionAnswerId?: string | null;
  /** Only in a follow-up question to a score: the scores for which it is shown. Null and 0 mean no limit. */
  HappyIndexMin?: number | null;
  HappyIndexMax?: number | null;
}

export interface LSSurveyAnswerRecord {
  QuestionId: string;
  AnswerId: string;
  Descr?: string | null;
  /** Initial text. */
  TextValue?: string | null;
  /** Selected by default. */
  IsChecked?: boolean | null;
  IsTextAnswer?: boolean | null;
}

/** A dealer's survey. Send the answers to the forms service. */
export interface LSSurveyInfo {
  PrimaryQuestionModelList?: LSSurveyQuestionRecord[] | null;
  /** Follow-up questions. */
  SecondaryQuestionModelList?: LSSurveyQuestionRecord[] | null;
  PossibleAnswerModelList?: LSSurveyAnswerRecord[] | null;
  /** Used in place of a question's own list of answers. */
  PrimaryAnswerModelList?: LSSurveyAnswerRecord[] | null;
  /** Used after a service visit. */
  SurveyModelHeader?: { HeaderText?: string | null } | null;
  /** Used after a car purchase. */
  HeaderText?: string | null;
  CarDescr?: string | null;
}
