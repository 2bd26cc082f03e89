import type { VehicleBodyAuthorizeTypeEnum } from '@/api/telematics/enumerations';
import type { ExternalCarResponse } from '@/api/users/externalCarRecords';
import type { UserCarResponse } from '@/api/users/userCarRecords';

/** A car as the dealer system lists it. */
export type ExternalCar = ExternalCarResponse;

/** The backend's own record of a car: the name that the user gave it, and its ties. */
export type BackendUserCar = UserCarResponse;

/** A car as the screens get it. One that only the telematics know has no more than VIN, name and access. */
export interface ClientCar extends Partial<ExternalCar> {
  vin: string;
  mainInfo?: BackendUserCar;
  /** Mind that `Bound` is 0: ask `getIsCarActivated`. */
  authorizationType?: VehicleBodyAuthorizeTypeEnum;
}

export type ByVin<Value> = Record<string, Value>;
