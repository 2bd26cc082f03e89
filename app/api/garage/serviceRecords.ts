/** A requested visit at a dealer. Its dates are texts to show, not to parse. */
export interface LSServiceRecord {
  EventId: number;
  CarId: number;
  CreateDate?: string | null;
  WishDate?: string | null;
  WishTime?: string | null;
  /** Takes the place of the wished date and time. */
  AgreedDate?: string | null;
  /** In km. */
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

/** A closed visit. Its dates are texts to show, not to parse. */
export interface LSServiceHistoryItem {
  WorkOrderId: number;
  CarId: number;
  /** Only visits of type 1 have a survey. */
  TypeId?: number | null;
  /** The survey of the visit: 0 cancelled, 1 available, 2 passed. */
  CsiStatusId?: number | null;
  DateOpen?: string | null;
  DateClose?: string | null;
  /** In roubles. */
  TotalSum?: number | null;
  /** In km. */
  Odometer?: number | null;
  DealerDescr?: string | null;
  WorkorderNumber?: string | null;
  Reason?: string | null;
}

/** A work or part of a work order. */
export interface LSWorkOrderRow {
  RowId: number;
  Descr?: string | null;
  /** In roubles. */
  TotalSum?: number | null;
}

export interface LSWorkOrder extends LSServiceHistoryItem {
  Vin?: string | null;
  /** When the visit was requested. */
  DateAccess?: string | null;
  DealerPointId?: number | null;
  LicencePlate?: string | null;
  CarDescr?: string | null;
  TypeDescr?: string | null;
  Rows?: LSWorkOrderRow[] | null;
}
