/** A booked visit. Its dates are for display and cannot be parsed. */
export interface LSServiceRecord {
  EventId: number;
  CarId: number;
  CreateDate?: string | null;
  WishDate?: string | null;
  WishTime?: string | null;
  /** Set by the dealer. Show it in place of the preferred date and time. */
  AgreedDate?: string | null;
  /** Kilometres. */
  Miliage?: number | null;
  DealerDescr?: string | null;
  CategoryDescr?: string | null;
  Notes?: string | null;
  YearProd?: number | null;
  LicencePlate?: string | null;
  VinNumber?: string | null;
}

export interface LSServiceCategory {
  CategoryId: number;
  Descr: string;
}

/** A completed visit. Its dates are for display and cannot be parsed. */
export interface LSServiceHistoryItem {
  WorkOrderId: number;
  CarId: number;
  /** Only visits of type 1 have a survey. */
  TypeId?: number | null;
  /** Survey about the visit: 0 cancelled, 1 open, 2 completed. */
  CsiStatusId?: number | null;
  DateOpen?: string | null;
  DateClose?: string | null;
  /** Roubles. */
  TotalSum?: number | null;
  /** Kilometres. */
  Odometer?: number | null;
  DealerDescr?: string | null;
  WorkorderNumber?: string | null;
  Reason?: string | null;
}

export interface LSWorkOrderRow {
  RowId: number;
  Descr?: string | null;
  /** Roubles. */
  TotalSum?: number | null;
}

export interface LSWorkOrder extends LSServiceHistoryItem {
  Vin?: string | null;
  /** The date of the booking. */
  DateAccess?: string | null;
  DealerPointId?: number | null;
  LicencePlate?: string | null;
  CarDescr?: string | null;
  TypeDescr?: string | null;
  Rows?: LSWorkOrderRow[] | null;
}
