/** Keys of the remote app configuration. */
export enum AppConfigKeyEnum {
  ShopReferralTerms = 'shopReferralTermsPDF',
  CertificateServiceCategory = 'certificateServiceCategory',
  ShopCategoryBrandIds = 'shopCategoryBrandIds',
  JobsEstimateTime = 'jobsEstimateTime',
  TariffsDetailsList = 'tariffsDetailsList',
  ZirirActivationStatus = 'zirirActivationStatus',
}

/** Root categories of a brand's shop. */
export interface ShopCategoryIds {
  driver: number;
  vehicle: number;
}

export interface TariffDetails {
  /** The tariff's code. */
  id: string;
  name: string;
  details: {
    /** Key of a duration text. */
    duration: string;
    /** Included services, separated by ";". */
    description: string;
  };
}

/** The remote app configuration. Every key may be missing. */
export interface AppConfig {
  /** Path of the referral programme's terms under the files service. */
  [AppConfigKeyEnum.ShopReferralTerms]?: string;
  /** Service category that is preselected when a certificate books a service. */
  [AppConfigKeyEnum.CertificateServiceCategory]?: number | string;
  [AppConfigKeyEnum.ShopCategoryBrandIds]?: Partial<Record<'ARVEL' | 'LUNARO', ShopCategoryIds>>;
  /** Seconds per item and kind of background job; missing or 0 means 5. */
  [AppConfigKeyEnum.JobsEstimateTime]?: Partial<Record<string, number>>;
  [AppConfigKeyEnum.TariffsDetailsList]?: TariffDetails[];
  /** Whether the second brand's road-assistance cards can be activated. */
  [AppConfigKeyEnum.ZirirActivationStatus]?: { isAvailable: boolean };
}
