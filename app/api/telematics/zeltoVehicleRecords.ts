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

/** A car of the account, or one that another user shares. */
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
  /** Whether the climate control has the settings LO and HI. Send `loValue` and `hiValue` for them. */
  isHaveLoAndHi?: VehicleBodyIsHaveLoAndHiEnum;
  loValue?: number;
  hiValue?: number;
  /** Temperatures are in degrees Celsius and may have decimals. */
  minTemperature?: number;
  maxTemperature?: number;
  temperatureStepLength?: number;
  /** Minutes that the climate control can run: a number, or several as text ("5,10,15"). */
  maxAirDuration?: number | string;
  /** Maximum number of minutes that the engine can run. */
  maxEngineDuration?: number;
}

/** Whether the car with this VIN can be activated. */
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
  /** Issued when the user enters the access code. Undefined if there is no valid task. */
  taskId?: string | null;
}

export interface ZeltoPermission {
  id: number;
  parentId?: string | number | null;
  /** Any truthy value means that the permission is granted. */
  state?: boolean | number | null;
}

export interface SendDestinationDto {
  name: string;
  address: string;
  vin: string;
  lat: number;
  lon: number;
}

export interface ZAVEventRecord {
  func: string;
  /** Milliseconds since 1970. */
  happenTime: number;
  vin: string;
  valueList: { pValue: string; value: string }[];
}
