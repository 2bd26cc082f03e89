/** Options of the appeal form: directions, their types and, for some types, reasons. */
export interface LSFeedbackSetData {
  FeedbackDirectionList?: { DirectionId: number; Descr: string }[] | null;
  FeedbackTypeList?: { DirectionId: number; TypeId: number; Descr: string }[] | null;
  FeedbackReasonList?: { DirectionId: number; TypeId: number; ReasonId: number; Descr: string }[] | null;
}

export interface LSAppeal {
  FeedbackId: number;
  /** 1 open, 2 in progress, 3 under consideration, 4 completed, 5 cancelled. */
  StatusId?: number | null;
  IsReopened?: boolean | null;
  FeedbackDirectionDescr?: string | null;
  FeedbackTypeDescr?: string | null;
  FeedbackReasonDescr?: string | null;
  MainFeedbackTypeDescr?: string | null;
  MessageText?: string | null;
  DealerDescr?: string | null;
  VersionDescr?: string | null;
}

export interface LSAppealMessage {
  RowId: number;
  Descr: string;
}
