import type { LSAppeal } from '@/api/garage/appealRecords';

/** The dealer system's numbers; the names are those of the texts. */
export enum AppealsStatus {
  OPEN = 1,
  IN_WORK = 2,
  CONSIDERATION = 3,
  COMPLETED = 4,
  CANCEL = 5,
}

export const canRateAppeal = ({ StatusId, IsReopened }: LSAppeal) =>
  StatusId === AppealsStatus.COMPLETED && !IsReopened;

/** Completed once more after the user has reopened it: nothing follows. */
export const isClosedForGood = ({ StatusId, IsReopened }: LSAppeal) =>
  StatusId === AppealsStatus.COMPLETED && !!IsReopened;
