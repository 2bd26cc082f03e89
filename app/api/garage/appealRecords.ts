/**
 * Options of the appeal form: directions, their types, and the reasons of each type. Some types have no
 * reasons.
 */
export interface LSFeedbackSetData {
  FeedbackDirectionList?: { DirectionId: number; Descr: string }[] | null;
  FeedbackTypeList?: { DirectionId: number; TypeId: number; Descr: string }[] | null;
  FeedbackReasonList?: { DirectionId: number; TypeId: number; ReasonId: number; Descr: string }[] | null;
}

/** An appeal with its first message. */
export interface LSAppeal {
  FeedbackId: number;
  /** 1 open, 2 in progress, 3 under consideration, 4 completed, 5 cancelled. */
  StatusId?: number | null;
  /** The client reopened it after it was completed. */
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

/** A message in an appeal after the first one. */
export interface LSAppealMessage {
  RowId: number;
  Descr: string;
}
