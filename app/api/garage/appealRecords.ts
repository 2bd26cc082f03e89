/** What the appeal form offers: directions, their types, and the reasons of a type, which may have none. */
export interface LSFeedbackSetData {
  FeedbackDirectionList?: { DirectionId: number; Descr: string }[] | null;
  FeedbackTypeList?: { DirectionId: number; TypeId: number; Descr: string }[] | null;
  FeedbackReasonList?: { DirectionId: number; TypeId: number; ReasonId: number; Descr: string }[] | null;
}

/** An appeal to a dealer with its opening message. */
export interface LSAppeal {
  FeedbackId: number;
  /** 1 open, 2 in work, 3 under consideration, 4 completed, 5 cancelled. */
  StatusId?: number | null;
  /** The client has reopened it after it was completed. */
  IsReopened?: boolean | null;
  FeedbackDirectionDescr?: string | null;
  FeedbackTypeDescr?: string | null;
  FeedbackReasonDescr?: string | null;
  MainFeedbackTypeDescr?: string | null;
  MessageText?: string | null;
  DealerDescr?: string | null;
  /** Name of the car's version. */
  VersionDescr?: string | null;
}

/** An answer in the thread of an appeal. */
export interface LSAppealMessage {
  RowId: number;
  Descr: string;
}
