import type { LSAppeal } from '@/api/garage/appealRecords';

/** Values are status ids of the dealer system. Names are keys of the translations. */
export enum AppealsStatus {
  OPEN = 1,
  IN_WORK = 2,
  CONSIDERATION = 3,
  COMPLETED = 4,
  CANCEL = 5,
}

export const canRateAppeal = ({ StatusId, IsReopened }: LSAppeal) =>
  StatusId === AppealsStatus.COMPLETED && !IsReopened;

/** Completed again after the user has reopened it. It cannot be rated or reopened any more. */
export const isPermanentlyClosed = ({ StatusId, IsReopened }: LSAppeal) =>
  StatusId === AppealsStatus.COMPLETED && !!IsReopened;
