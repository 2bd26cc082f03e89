export interface LSDealerContact {
  /** 1 and 2 phone numbers, of which the app dials 2; 3 an e-mail address, 4 a web address. */
  GroupId: number;
  Info?: string | null;
}

export interface LSDealerPoint {
  /** The same number as the `code` of the users service's external dealer. */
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
  /** Takes the place of the phone numbers among the contacts. */
  DirectNumber?: string | null;
  /** Opening hours as the dealer wrote them. */
  WorktimeNotes?: string | null;
  /** Service rating; 0 is none. */
  CSI_last_30_days?: number | null;
  /** Sales rating; 0 is none. */
  SSI_last_30_days?: number | null;
  DealerContactList?: LSDealerContact[] | null;
}

/** A dealer's promotion. */
export interface LSMarketingAction {
  ActionId?: number | null;
  Descr?: string | null;
  Notes?: string | null;
  /** An address that begins with "http", or a JPEG picture in Base64. */
  ActionImage?: string | null;
}
