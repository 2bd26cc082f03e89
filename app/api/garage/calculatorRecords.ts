export interface LSCalculatorCarVersion {
  VersionId: number;
  Descr: string;
}

export interface LSCalculatorCarFamily {
  FamilyId: number;
  Descr: string;
  /** Brand code of the dealer system. */
  BrandId: number;
  /** An address that begins with "http", or a PNG picture in Base64. */
  ImageUrl?: string | null;
  CarVersions?: LSCalculatorCarVersion[] | null;
}

/** A car found by its VIN, or `ErrorMessage`. */
export interface LSCalculatorCarInfo {
  ErrorMessage?: string | null;
  FamilyId?: number | null;
  VersionId?: number | null;
  Vin?: string | null;
}

/** A scheduled maintenance: one column of a service book. */
export interface LSMaintenanceKind {
  ServiceBookColumnId: number;
  ServiceBookId: number;
  Descr: string;
  /** When it is due, in thousands of km and in months of the car's age. */
  Mileage?: number | null;
  Monthes?: number | null;
  /** Proposed for the car asked about, whose age and mileage then stand here in the same units. */
  IsSelected?: boolean | null;
  CurrentCarAge?: number | null;
  CurrentCarMileage?: number | null;
}

/** Prices are in roubles. */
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
  /** The parts. */
  MainItems?: CalculationLine[] | null;
  /** The dealer's free times of day, as "HH:mm:ss". */
  TimeRecords?: string[] | null;
}
