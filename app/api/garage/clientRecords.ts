/**
 * The response to a command. Its HTTP status is always a success: `ErrorInfo` is an error text for the user,
 * `UserInfo` a success text.
 */
export interface LSCommandReply {
  UserInfo?: string | null;
  ErrorInfo?: string | null;
}

export interface LSClientInfo {
  ClientId?: string | number | null;
  /** All cars whose VIN ends with this login belong to the client, even if another owner is registered. */
  Login?: string | null;
  PersonalDealerPointId?: number | null;
}

export interface LSCarInfo {
  CarId: number;
  VinNumber: string;
  /** Brand code of the dealer system. */
  BrandId: number;
  IsOwner: boolean;
  CarDescr: string;
  /** A URL that starts with "http", or a PNG picture in Base64. */
  CarImage?: string | null;
}
