/** Dates are in ISO 8601. */
export type CarWarrantyData = {
  baseGuaranteeStart: string;
  baseGuaranteeEnd: string;
  isBaseActive: boolean;
  isExtendedGuaranteeConditionNotMet: boolean;
  extendedGuaranteeStart: string;
  extendedGuaranteeEnd: string | null;
  /** Limit of the base warranty in kilometres. */
  millage: number;
  hasReducedAdditionalSupport: boolean;
};
