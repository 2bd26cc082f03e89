/** Outcome of one item of a background job. */
export enum UserJobLogStatusEnum {
  Error = 'error',
  Skip = 'skip',
  Success = 'success',
}
