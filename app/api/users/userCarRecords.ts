import type { AssistantCardProviderEnum, VidodCardResponseTypeCardEnum } from './enumerations';

/** A car of the user as this service keeps it, beside the dealer system's record. */
export interface UserCarResponse {
  id: string;
  name: string;
  vin: string;
  /** Brand code of a car that is tied to the dealer system; absent for every other car. */
  lsCarTypeId?: number | null;
  isTelematics?: boolean;
  isPrimary?: boolean;
}

/** The "ls" fields repeat the dealer system's record of the car. */
export interface CreateUserCarDto {
  vin: string;
  name: string;
  lsId: number;
  lsFamilyId?: number;
  lsVersionId?: number | null;
  lsDescr?: string;
  lsColorDescr?: string;
  lsColorValue?: string;
  licencePlate?: string;
  productionYear?: string;
  /** Midnight UTC of the calendar day, in ISO 8601. */
  warrantyBeginDate?: string;
}

export interface UpdateUserCarDto {
  name: string;
}

/** Road-assistance card. An empty answer stands for a car without one. */
export interface VidodCardResponse {
  provider: AssistantCardProviderEnum;
  cardNumber: string;
  validUntil: string;
  typeCard?: VidodCardResponseTypeCardEnum | null;
  /** Number of the maintenance that earned the card. */
  maintenanceNumber?: number | null;
}

/** Issue of a road-assistance card that lies ahead or has failed. */
export interface RoadAssistanceTaskResponse {
  startDate: string;
}

export interface CreateRoadAssistanceCardDto {
  lastName: string;
  firstName: string;
  middleName: string;
  /** "+7" and ten digits. */
  phone: string;
  VIN: string;
  plateNumber: string;
}
