/** A car of the user as the dealer system lists it. */
export interface ExternalCarResponse {
  vin: string;
  /** The dealer system's id of the car. */
  carId: number;
  carDescr: string;
  isOwner: boolean;
  /** 301, 302 or 340. */
  brandId: number;
  /** Id of the model family. */
  familyId: number;
  versionId?: number | null;
  colorId?: number | null;
  colorDescr?: string | null;
  colorValue?: string | null;
  licensePlate?: string | null;
  productionYear?: number | null;
  /** "dd.MM.yyyy" */
  warrantyBeginDate?: string | null;
  /** Whether the maker calls the car back for a repair. */
  hasServiceEvent?: boolean;
  /** Whether the survey of the purchase is open. */
  hasSurveySSI?: boolean;
}

export interface ExternalCarDetailResponse {
  vin: string;
  modelId?: number | null;
  versionId?: number | null;
  colorId?: number | null;
  modelName?: string | null;
  dealerPointId?: number | null;
  dealerPointName?: string | null;
  /** In roubles. */
  price?: number | null;
  transmissionName?: string | null;
  engineVolumeName?: string | null;
  /** In kilowatts. */
  enginePower?: number | null;
  /** The kind of drive. */
  gearTypeName?: string | null;
  bodyTypeName?: string | null;
  yearProd?: string | number | null;
  colorName?: string | null;
  colorHex?: string | null;
  fuelName?: string | null;
  /** Seconds from 0 to 100 km/h. */
  maxAcceleration?: number | null;
}

export interface ExternalCarsCountResponse {
  count: number;
}

/** A scheduled maintenance of a car, done or not. */
export interface MaintenanceInfoResponse {
  /** Number of the scheduled maintenance in the service book. */
  columnNumber: number;
  /** Absent while it is not done. */
  dateClose?: string | null;
  isPassed: boolean;
  isNext: boolean;
  isMissed: boolean;
  /** Kilometres at the visit. */
  mileage?: number | null;
  /** Months after which it was due. */
  monthCondition?: number | null;
  workorderId?: string | number | null;
}

export interface MaintenanceInfoDetailResponse {
  brandName?: string | null;
  modelName?: string | null;
  licencePlate?: string | null;
  dealerAddress?: string | null;
  /** Sums are in roubles. */
  works?: { name: string; type?: string | null; sum: number }[] | null;
  spareParts?: { name: string; sum: number }[] | null;
}

/** Something that the maker or the dealer wants done on the car. */
export interface ServiceEventResponse {
  serviceEventId: string | number;
  header?: string | null;
  /** Present when the event is a document. */
  docNumber?: string | null;
  notes?: string | null;
}
