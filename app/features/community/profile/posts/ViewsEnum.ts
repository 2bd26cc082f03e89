/** Stored on the device and used as page index: do not renumber. */
export enum ViewsEnum {
  Cards,
  Rows,
}
