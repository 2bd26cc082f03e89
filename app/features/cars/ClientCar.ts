import type { VehicleBodyAuthorizeTypeEnum } from '@/api/telematics/enumerations';
import type { ExternalCarResponse } from '@/api/users/externalCarRecords';
import type { UserCarResponse } from '@/api/users/userCarRecords';

/** A car in the dealer system's list. */
export type ExternalCar = ExternalCarResponse;

/** The backend's record of a car, with the name that the user gave it. */
export type BackendUserCar = UserCarResponse;

/** The merged data of a car, for the screens. `carId` is missing until the dealer system has sent the car. */
export interface ClientCar extends Partial<ExternalCar> {
  vin: string;
  mainInfo?: BackendUserCar;
  /** `Bound` is 0, so do not check for truthiness: use `getIsCarActivated`. */
  authorizationType?: VehicleBodyAuthorizeTypeEnum;
  /** The dealer system does not have the car. */
  isTelematicsOnly?: boolean;
}

export type ByVin<Value> = Record<string, Value>;
