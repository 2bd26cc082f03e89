/**
 * What the dealer system answers to a command, always with a success status. A text in `ErrorInfo` is a
 * refusal, a text in `UserInfo` tells the user what was done.
 */
export interface LSCommandReply {
  UserInfo?: string | null;
  ErrorInfo?: string | null;
}

/** The signed-in user as a client of the dealers. */
export interface LSClientInfo {
  ClientId?: string | number | null;
  /** Cars whose VIN ends with it belong to the client, whoever owns them. */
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
  /** An address that begins with "http", or a PNG picture in Base64. */
  CarImage?: string | null;
}
