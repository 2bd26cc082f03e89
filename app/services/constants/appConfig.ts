export enum AppConfigKeyEnum {
  ShopReferralTerms = 'shopReferralTermsPDF',
  CertificateServiceCategory = 'certificateServiceCategory',
  ShopCategoryBrandIds = 'shopCategoryBrandIds',
  JobsEstimateTime = 'jobsEstimateTime',
  TariffsDetailsList = 'tariffsDetailsList',
  ZirirActivationStatus = 'zirirActivationStatus',
}

export interface ShopCategoryIds {
  driver: number;
  vehicle: number;
}

export interface TariffDetails {
  /** The code of the tariff. */
  id: string;
  name: string;
  details: {
    /** Key of the text for the duration. */
    duration: string;
    /** Included services, separated by ";". */
    description: string;
  };
}

/** The remote app configuration. Any key may be missing. */
export interface AppConfig {
  /** Path of the referral programme's terms in the files service. */
  [AppConfigKeyEnum.ShopReferralTerms]?: string;
  /** Id of the service category that is preselected when the user books a service with a certificate. */
  [AppConfigKeyEnum.CertificateServiceCategory]?: number | string;
  [AppConfigKeyEnum.ShopCategoryBrandIds]?: Partial<Record<'ARVEL' | 'LUNARO', ShopCategoryIds>>;
  /** Seconds for each item, by type of background job. If missing or 0, use 5. */
  [AppConfigKeyEnum.JobsEstimateTime]?: Partial<Record<string, number>>;
  [AppConfigKeyEnum.TariffsDetailsList]?: TariffDetails[];
  /** Whether road-assistance cards can be activated for Lunaro. */
  [AppConfigKeyEnum.ZirirActivationStatus]?: { isAvailable: boolean };
}
