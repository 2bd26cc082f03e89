export interface ExternalCarResponse {
  vin: string;
  /** Id of the car in the dealer system. */
  carId: number;
  carDescr: string;
  isOwner: boolean;
  /** Brand code: 301, 302 or 340. */
  brandId: number;
  familyId: number;
  versionId?: number | null;
  colorId?: number | null;
  colorDescr?: string | null;
  colorValue?: string | null;
  licensePlate?: string | null;
  productionYear?: number | null;
  /** "dd.MM.yyyy" */
  warrantyBeginDate?: string | null;
  /** Whether the manufacturer has recalled the car for a repair. */
  hasServiceEvent?: boolean;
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
  /** Roubles. */
  price?: number | null;
  transmissionName?: string | null;
  engineVolumeName?: string | null;
  /** Kilowatts. */
  enginePower?: number | null;
  /** Drive type. */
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

export interface MaintenanceInfoResponse {
  /** Number of the maintenance in the service book. */
  columnNumber: number;
  /** Undefined until the maintenance is completed. */
  dateClose?: string | null;
  isPassed: boolean;
  isNext: boolean;
  isMissed: boolean;
  /** Mileage in km at the visit. */
  mileage?: number | null;
  /** Due at this age of the car in months. */
  monthCondition?: number | null;
  workorderId?: string | number | null;
}

export interface MaintenanceInfoDetailResponse {
  brandName?: string | null;
  modelName?: string | null;
  licencePlate?: string | null;
  dealerAddress?: string | null;
  /** `sum` is in roubles. */
  works?: { name: string; type?: string | null; sum: number }[] | null;
  spareParts?: { name: string; sum: number }[] | null;
}

/** A recall or a recommendation of the manufacturer or the dealer. */
export interface ServiceEventResponse {
  serviceEventId: string | number;
  header?: string | null;
  /** Only if the event is a document. */
  docNumber?: string | null;
  notes?: string | null;
}
