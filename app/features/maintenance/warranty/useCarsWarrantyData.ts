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

/** The warranty of the car with this backend id; null while anything about it is unknown. */
export function useCarsWarrantyData(_localId?: string, _maintenanceSetId = ''): CarWarrantyData | null {
  // Placeholder: knows no warranty yet.
  return null;
}
