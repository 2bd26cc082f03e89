import type { VehicleBodyAuthorizeTypeEnum } from '@/api/telematics/enumerations';
import type { ExternalCarResponse } from '@/api/users/externalCarRecords';
import type { UserCarResponse } from '@/api/users/userCarRecords';

/** A car as the dealer system lists it. */
export type ExternalCar = ExternalCarResponse;

/** The backend's own record of a car: the name that the user gave it, and its ties. */
export type BackendUserCar = UserCarResponse;

/** A car as the screens get it. While the dealer system has not told of one, it has no `carId`. */
export interface ClientCar extends Partial<ExternalCar> {
  vin: string;
  mainInfo?: BackendUserCar;
  /** Mind that `Bound` is 0: ask `getIsCarActivated`. */
  authorizationType?: VehicleBodyAuthorizeTypeEnum;
  /** No dealer knows the car. */
  isTelematicsOnly?: boolean;
}

export type ByVin<Value> = Record<string, Value>;
