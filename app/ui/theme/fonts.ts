/** Each weight has its own font file and family name, so never set `fontWeight` with them. */
export enum FontEnum {
  Light = 'SourceSans3-Light',
  Regular = 'SourceSans3-Regular',
  SemiBold = 'SourceSans3-Semibold',
  Bold = 'SourceSans3-Bold',
  Icon = 'icomoon',
}
