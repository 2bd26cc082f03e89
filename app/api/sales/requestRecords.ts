export interface CallbackRequest {
  /** The client's name. */
  ClientDescription: string;
  ClientPhone: string;
  DealerPointId: number;
}

export interface TestdriveRequest extends Omit<CallbackRequest, 'DealerPointId'> {
  DealerPointId: number | null;
  CarModelId: number;
  Notes: string;
}

/** Message to the maker. */
export interface SupportRequest {
  CarDescription?: string;
  ClientCity: string;
  ClientEmail: string;
  ClientName: string;
  DirectionId: number;
  LicensePlate?: string;
  Notes: string;
  Vin: string;
  /** Needed where the type asks for a reason. */
  ReasonId?: number;
  TypeId: number;
  DealerPointId: number;
  /** Digits after a leading "+". */
  ClientPhone: string;
}

/** Arrives with status 200 even when the dealer system has refused the request. */
export interface RequestAnswer {
  /** Tells the user of the success. */
  UserInfo?: string | null;
  /** Tells the user why the request was refused. */
  ErrorInfo?: string | null;
}

export interface TestdriveCarModel {
  CarModelId?: number | null;
  CarModelName?: string | null;
}

export interface FeedbackReason {
  ReasonId: number;
  Descr: string;
}

export interface FeedbackType {
  TypeId: number;
  Descr: string;
  /** Spelt so by the service. */
  IsReasonReqired?: boolean;
  FeedbackReasonList?: FeedbackReason[] | null;
}

/** Subject of a message to the maker. */
export interface FeedbackDirection {
  DirectionId: number;
  Descr: string;
  FeedbackTypeList?: FeedbackType[] | null;
}
