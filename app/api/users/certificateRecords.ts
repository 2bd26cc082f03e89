import type { UserCertificateEntityEnum, UserCertificateStatusEnum } from './enumerations';

export interface UserCertificateResponse {
  id: string;
  status: UserCertificateStatusEnum;
  /** Undefined until the certificate is activated for a car. */
  code?: string | null;
  /** Roubles. */
  amount?: number | null;
  validTo?: string | null;
  article?: string | null;
  entity?: UserCertificateEntityEnum | null;
  /** The car, with its id and description in the dealer system. */
  entityData?: { lsId?: string | number | null; lsDescr?: string | null } | null;
}

export interface ActivateUserCertificateDto {
  vin: string;
}
