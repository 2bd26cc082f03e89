/** Codes of the actions that are reported to the platform. Placeholder: only the garage's own so far. */
export enum ZeltoCommandCodeEnum {
  VehicleInfoEdit = 'SB00012',
}
