import type { ImageResponse } from '@/api/client/ImageResponse';

import type { MaintenanceOperationResponseTypeEnum } from './enumerations';

/** A record that has another id (`lsId`) in the dealer system. */
interface DealerSystemReference {
  lsId: string | number;
}

export interface ModelResponse {
  id: string;
  name: string;
  /** Id of the model family in the dealer system. */
  lsId: string | number;
  /** Here `lsId` is the brand code: 301, 302 or 340. */
  brand: DealerSystemReference;
}

export interface VersionResponse {
  name: string;
}

export interface CarImageResponse {
  image?: ImageResponse | null;
  model?: (DealerSystemReference & { brand: DealerSystemReference }) | null;
  /** Without it, the picture fits all versions of the model. */
  version?: DealerSystemReference | null;
  /** Without it, the picture fits all colours. */
  color?: DealerSystemReference | null;
}

export interface CarFeatureResponse {
  id: string;
  name: string;
  description?: string | null;
  image?: ImageResponse | null;
}

export interface CarStickerResponse {
  id: string;
  /** Id of the design on the configurator's web page. */
  internalId: string;
  externalId: string;
  name: string;
  description?: string | null;
  image?: ImageResponse | null;
  /** Roubles. */
  price?: number | null;
}

export interface CarStickerFormCreateDto {
  carStickerId: string;
}

export interface MaintenanceRegulationSetSummary {
  id: string;
  name: string;
}

/** Scheduled maintenances and warranty of a car, or of the set with this id. */
export interface MaintenanceRegulationSet extends MaintenanceRegulationSetSummary {
  /** Sorted by due date. */
  regulations: {
    id: string;
    maintenanceNumber: number;
    pastMonths: number;
    /** Kilometres. */
    pastMileage: number;
  }[];
  /** Base warranty in years. */
  guarantee: number;
  /** Extended warranty in years. It starts after the base warranty. */
  extendedGuarantee: number;
}

export interface MaintenanceRegulationResponse {
  operations: { name: string; type: MaintenanceOperationResponseTypeEnum }[];
}
