/** One family per weight: the faces are separate files, and no weight is drawn synthetically. */
export enum FontEnum {
  Light = 'SourceSans3-Light',
  Regular = 'SourceSans3-Regular',
  SemiBold = 'SourceSans3-Semibold',
  Bold = 'SourceSans3-Bold',
  Icon = 'icomoon',
}
