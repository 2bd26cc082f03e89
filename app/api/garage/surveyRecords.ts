export interface LSSurveyQuestionRecord {
  QuestionId: string;
  /** 2 one choice, 3 several choices, 6 a score. */
  AnswerTypeId: number;
  Descr: string;
  /** Of a follow-up: the question it follows, and the answer there that brings it up. */
  MasterQuestionId?: string | null;
  MasterQuestionAnswerId?: string | null;
  /** Of a follow-up to a score: the scores that bring it up. Null and 0 leave a side open. */
  HappyIndexMin?: number | null;
  HappyIndexMax?: number | null;
}

export interface LSSurveyAnswerRecord {
  QuestionId: string;
  AnswerId: string;
  Descr?: string | null;
  /** Filled in beforehand. */
  TextValue?: string | null;
  /** Chosen beforehand. */
  IsChecked?: boolean | null;
  /** Takes a free text. */
  IsTextAnswer?: boolean | null;
}

/** A dealer's satisfaction survey. The answers go to the forms service. */
export interface LSSurveyInfo {
  PrimaryQuestionModelList?: LSSurveyQuestionRecord[] | null;
  /** Follow-ups of the primary questions. */
  SecondaryQuestionModelList?: LSSurveyQuestionRecord[] | null;
  PossibleAnswerModelList?: LSSurveyAnswerRecord[] | null;
  /** Take the place of a question's possible answers. */
  PrimaryAnswerModelList?: LSSurveyAnswerRecord[] | null;
  /** After a service visit. */
  SurveyModelHeader?: { HeaderText?: string | null } | null;
  /** After a car purchase. */
  HeaderText?: string | null;
  CarDescr?: string | null;
}
