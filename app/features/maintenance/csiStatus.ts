/** Status of the customer satisfaction survey (CSI) of a visit. */
export enum CsiStatusIdEnum {
  /** There is no survey. */
  Canceled,
  Available,
  Passed,
}
