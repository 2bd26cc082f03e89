export interface LSDealerContact {
  /** 1 and 2 are phone numbers (the app calls 2), 3 is an e-mail address, 4 a website. */
  GroupId: number;
  Info?: string | null;
}

export interface LSDealerPoint {
  /** The same number as `code` of an external dealer in the users service. */
  DealerPointId: number;
  DealerId?: string | number | null;
  DealerCode?: string | null;
  Descr?: string | null;
  City?: string | null;
  Address?: string | null;
  /** Brand code of the dealer system. */
  BrandId?: number | null;
  /** Latitude. */
  MapCoord1?: number | null;
  /** Longitude. */
  MapCoord2?: number | null;
  /** Shown in place of the phone numbers in `Contacts`. */
  DirectNumber?: string | null;
  /** Opening hours as free text. */
  WorktimeNotes?: string | null;
  /** Rating of the service. 0 means no rating. */
  CSI_last_30_days?: number | null;
  /** Rating of the sales. 0 means no rating. */
  SSI_last_30_days?: number | null;
  DealerContactList?: LSDealerContact[] | null;
}

export interface LSMarketingAction {
  ActionId?: number | null;
  Descr?: string | null;
  Notes?: string | null;
  /** A URL that starts with "http", or a JPEG picture in Base64. */
  ActionImage?: string | null;
}
