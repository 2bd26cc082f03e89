import type {
  CreateAccountDtoLanguageEnum,
  CustomerConfigDtoAdditionalInfoEnum,
  CustomerConfigDtoQuickAccessEnum,
} from './enumerations';

/** The platform's envelope. Refusals arrive with a success status too: `code` is "000000" on success only. */
export interface ZeltoReply<Body = unknown> {
  code: string;
  body?: Body | null;
}

export interface CreateAccountDto {
  vin: string;
  phone: string;
  /** Makes the car the user's main one. */
  isPrimary: boolean;
  /** The access code that the owner sets. */
  password: string;
  language: CreateAccountDtoLanguageEnum;
}

export interface ChangeLanguageDto {
  language: CreateAccountDtoLanguageEnum;
}

/** A car and the access code: the present one to unbind the car, a new one to change it. */
export interface UnbindVehicleDto {
  vin: string;
  password: string;
}

export interface ZeltoAccount {
  /** Absent while the user has no telematics account. */
  tUserId?: string | number | null;
}

export interface ZeltoUserToken {
  /** For the native SDK. */
  userToken?: string | null;
  /** A date text. */
  expireDate?: string | null;
}

/** What the garage shows of a car. */
export interface CustomerConfigDto {
  quickAccess: CustomerConfigDtoQuickAccessEnum[];
  additionalInfo: CustomerConfigDtoAdditionalInfoEnum[];
  /** How long a remote start runs the engine, in minutes. */
  autorunDuration?: number;
}

/** A user who has saved nothing yet has nothing here. */
export type CustomerConfigResponse = Partial<CustomerConfigDto>;
