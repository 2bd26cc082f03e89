/** The dealer system's numbers; the names are those of the texts. */
export enum AppealsStatus {
  OPEN = 1,
  IN_WORK = 2,
  CONSIDERATION = 3,
  COMPLETED = 4,
  CANCEL = 5,
}
