import type { UserCertificateEntityEnum, UserCertificateStatusEnum } from './enumerations';

/** Certificate for a dealer's service. */
export interface UserCertificateResponse {
  id: string;
  status: UserCertificateStatusEnum;
  /** Absent until the certificate is activated for a car. */
  code?: string | null;
  /** In roubles. */
  amount?: number | null;
  validTo?: string | null;
  article?: string | null;
  entity?: UserCertificateEntityEnum | null;
  /** The car: the dealer system's id and description. */
  entityData?: { lsId?: string | number | null; lsDescr?: string | null } | null;
}

export interface ActivateUserCertificateDto {
  vin: string;
}
