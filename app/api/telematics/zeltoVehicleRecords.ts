import type {
  CheckPasswordDtoSceneEnum,
  CheckPasswordDtoTypeEnum,
  CheckVinZeltoBodyAttributesEnum,
  VehicleBodyAirConditionerTypeEnum,
  VehicleBodyAuthorizeTypeEnum,
  VehicleBodyIsHaveLoAndHiEnum,
  VehicleBodyPasswordTypeEnum,
  VehicleBodyPowerTypeEnum,
  VehicleBodySkylightTypeEnum,
  VehicleBodyVehicleTypeEnum,
} from './enumerations';

/** A car bound to the account, or shared with it. */
export interface VehicleBody {
  vin: string;
  fullName?: string;
  authorizeType?: VehicleBodyAuthorizeTypeEnum;
  engineNumber?: string;
  powerType?: VehicleBodyPowerTypeEnum;
  skylightType?: VehicleBodySkylightTypeEnum;
  airConditionerType?: VehicleBodyAirConditionerTypeEnum;
  passwordType?: VehicleBodyPasswordTypeEnum;
  vehicleType?: VehicleBodyVehicleTypeEnum;
  /** Whether the climate control has the settings LO and HI, for which `loValue` and `hiValue` stand. */
  isHaveLoAndHi?: VehicleBodyIsHaveLoAndHiEnum;
  loValue?: number;
  hiValue?: number;
  /** Temperatures are in degrees Celsius, with fractions. */
  minTemperature?: number;
  maxTemperature?: number;
  temperatureStepLength?: number;
  /** The minutes that the climate control may run: one number, or several as a text like "5,10,15". */
  maxAirDuration?: number | string;
  /** Longest run of the engine, in minutes. */
  maxEngineDuration?: number;
}

/** A VIN and whether its car can be activated. */
export interface CheckVinsZeltoResponse {
  vin: string;
  attributes: CheckVinZeltoBodyAttributesEnum;
}

export interface CheckPasswordDto {
  /** The access code. */
  password: string;
  vin: string;
  scene: CheckPasswordDtoSceneEnum;
  type: CheckPasswordDtoTypeEnum;
}

export interface ZeltoTask {
  /** Proves a recent entry of the access code; absent when there was none. */
  taskId?: string | null;
}

export interface ZeltoPermission {
  id: number;
  parentId?: string | number | null;
  /** Truthy when the permission is granted. */
  state?: boolean | number | null;
}

/** A place for the car's navigation. */
export interface SendDestinationDto {
  name: string;
  address: string;
  vin: string;
  lat: number;
  lon: number;
}

/** A remote function that the user asked for. */
export interface ZAVEventRecord {
  func: string;
  /** Milliseconds since 1970. */
  happenTime: number;
  vin: string;
  valueList: { pValue: string; value: string }[];
}
