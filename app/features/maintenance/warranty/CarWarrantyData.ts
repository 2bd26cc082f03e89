/** Dates are ISO 8601 strings. */
export type CarWarrantyData = {
  baseGuaranteeStart: string;
  baseGuaranteeEnd: string;
  isBaseActive: boolean;
  isExtendedGuaranteeConditionNotMet: boolean;
  extendedGuaranteeStart: string;
  extendedGuaranteeEnd: string | null;
  /** Mileage limit of the basic warranty, in kilometres. */
  millage: number;
  hasReducedAdditionalSupport: boolean;
};
