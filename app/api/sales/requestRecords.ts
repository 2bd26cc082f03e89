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

/** A message to the manufacturer. */
export interface SupportRequest {
  CarDescription?: string;
  ClientCity: string;
  ClientEmail: string;
  ClientName: string;
  DirectionId: number;
  LicensePlate?: string;
  Notes: string;
  Vin: string;
  /** Required if the type has `IsReasonReqired`. */
  ReasonId?: number;
  TypeId: number;
  DealerPointId: number;
  /** "+" and digits. */
  ClientPhone: string;
}

/** Status 200 can be an error: see `ErrorInfo`. */
export interface RequestResponse {
  /** Success text for the user. */
  UserInfo?: string | null;
  /** Error text for the user. */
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
  /** The service's spelling. */
  IsReasonReqired?: boolean;
  FeedbackReasonList?: FeedbackReason[] | null;
}

export interface FeedbackDirection {
  DirectionId: number;
  Descr: string;
  FeedbackTypeList?: FeedbackType[] | null;
}
