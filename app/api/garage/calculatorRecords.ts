export interface LSCalculatorCarVersion {
  VersionId: number;
  Descr: string;
}

export interface LSCalculatorCarFamily {
  FamilyId: number;
  Descr: string;
  /** Brand code of the dealer system. */
  BrandId: number;
  /** A URL that starts with "http", or a PNG picture in Base64. */
  ImageUrl?: string | null;
  CarVersions?: LSCalculatorCarVersion[] | null;
}

/** The car that was found by its VIN, or `ErrorMessage`. */
export interface LSCalculatorCarInfo {
  ErrorMessage?: string | null;
  FamilyId?: number | null;
  VersionId?: number | null;
  Vin?: string | null;
}

/** A scheduled maintenance, which is one column of the service book. */
export interface LSMaintenanceKind {
  ServiceBookColumnId: number;
  ServiceBookId: number;
  Descr: string;
  /** Due at this mileage (in thousands of km) and age (in months). */
  Mileage?: number | null;
  Monthes?: number | null;
  /** Recommended for the requested car. In that case its age and mileage follow, in the same units. */
  IsSelected?: boolean | null;
  CurrentCarAge?: number | null;
  CurrentCarMileage?: number | null;
}

/** Prices in roubles. */
export interface LSDealerPointPrice {
  DealerPointId?: number | null;
  Price?: number | null;
}

export interface LSAdditionalWork {
  WorkId?: number | null;
  Descr: string;
  Price?: number | null;
}

interface CalculationLine {
  Descr: string;
  Price?: number | null;
}

export interface LSMaintenanceCalculation {
  MainWorks?: CalculationLine[] | null;
  /** Spare parts. */
  MainItems?: CalculationLine[] | null;
  /** Free times of the dealer, as "HH:mm:ss". */
  TimeRecords?: string[] | null;
}
