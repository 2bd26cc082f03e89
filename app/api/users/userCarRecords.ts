import type { AssistantCardProviderEnum, VidodCardResponseTypeCardEnum } from './enumerations';

/** A car in the users service. The dealer system has its own record of the same car. */
export interface UserCarResponse {
  id: string;
  name: string;
  vin: string;
  /** Brand code. Undefined if the car is not in the dealer system. */
  lsCarTypeId?: number | null;
  isTelematics?: boolean;
  isPrimary?: boolean;
}

/** The fields with "ls" are copied from the dealer system. */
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
  /** Midnight UTC of that day, in ISO 8601. */
  warrantyBeginDate?: string;
}

export interface UpdateUserCarDto {
  name: string;
}

/** A road-assistance card. If the car has none, the response is empty. */
export interface VidodCardResponse {
  provider: AssistantCardProviderEnum;
  cardNumber: string;
  validUntil: string;
  typeCard?: VidodCardResponseTypeCardEnum | null;
  /** Number of the maintenance after which the card was issued. */
  maintenanceNumber?: number | null;
}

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
