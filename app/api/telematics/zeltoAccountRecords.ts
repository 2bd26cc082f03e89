import type {
  CreateAccountDtoLanguageEnum,
  CustomerConfigDtoAdditionalInfoEnum,
  CustomerConfigDtoQuickAccessEnum,
} from './enumerations';

/** The format of all responses. A success status can be an error: only `code` "000000" is a success. */
export interface ZeltoReply<Body = unknown> {
  code: string;
  body?: Body | null;
}

export interface CreateAccountDto {
  vin: string;
  phone: string;
  isPrimary: boolean;
  /** The access code, chosen by the owner. */
  password: string;
  language: CreateAccountDtoLanguageEnum;
}

export interface ChangeLanguageDto {
  language: CreateAccountDtoLanguageEnum;
}

/** The access code: the current one for unbinding the car, a new one for changing it. */
export interface UnbindVehicleDto {
  vin: string;
  password: string;
}

export interface ZeltoAccount {
  /** Undefined if the user has no telematics account. */
  tUserId?: string | number | null;
}

export interface ZeltoUserToken {
  /** Access token for the native SDK. */
  userToken?: string | null;
  expireDate?: string | null;
}

export interface CustomerConfigDto {
  quickAccess: CustomerConfigDtoQuickAccessEnum[];
  additionalInfo: CustomerConfigDtoAdditionalInfoEnum[];
  /** Minutes that the engine runs after a remote start. */
  autorunDuration?: number;
}

/** Empty until the user has saved settings. */
export type CustomerConfigResponse = Partial<CustomerConfigDto>;
