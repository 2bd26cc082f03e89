/** Whether a visit to the service can be rated. */
export enum CsiStatusIdEnum {
  /** There is no survey. */
  Canceled,
  Available,
  Passed,
}
