import type { ImageResponse } from '@/api/client/ImageResponse';

import type { MaintenanceOperationResponseTypeEnum } from './enumerations';

/** A record that the dealer system knows under an id of its own. */
interface DealerSystemReference {
  lsId: string | number;
}

export interface ModelResponse {
  id: string;
  name: string;
  /** The dealer system's id of the model family. */
  lsId: string | number;
  /** Its `lsId` is the brand code: 301, 302 or 340. */
  brand: DealerSystemReference;
}

export interface VersionResponse {
  name: string;
}

export interface CarImageResponse {
  image?: ImageResponse | null;
  model?: (DealerSystemReference & { brand: DealerSystemReference }) | null;
  /** Absent: the picture suits every version of the model. */
  version?: DealerSystemReference | null;
  /** Absent: the picture suits every colour. */
  color?: DealerSystemReference | null;
}

/** A benefit of a new car. */
export interface CarFeatureResponse {
  id: string;
  name: string;
  description?: string | null;
  image?: ImageResponse | null;
}

/** Design of a car wrap. */
export interface CarStickerResponse {
  id: string;
  /** By which the configurator's page knows the design. */
  internalId: string;
  /** Article number, for the dealer. */
  externalId: string;
  name: string;
  description?: string | null;
  image?: ImageResponse | null;
  /** In roubles. */
  price?: number | null;
}

export interface CarStickerFormCreateDto {
  carStickerId: string;
}

export interface MaintenanceRegulationSetSummary {
  id: string;
  name: string;
}

/** The scheduled maintenances and the warranty of one car or of a chosen set. */
export interface MaintenanceRegulationSet extends MaintenanceRegulationSetSummary {
  /** In the order in which they fall due. */
  regulations: {
    id: string;
    maintenanceNumber: number;
    /** Age of the car at which it is due. */
    pastMonths: number;
    /** Kilometres at which it is due. */
    pastMileage: number;
  }[];
  /** Years of the base warranty. */
  guarantee: number;
  /** Years of the extended warranty that follows it. */
  extendedGuarantee: number;
}

/** The work of one scheduled maintenance. */
export interface MaintenanceRegulationResponse {
  operations: { name: string; type: MaintenanceOperationResponseTypeEnum }[];
}
