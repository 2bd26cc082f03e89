import type { UserCertificateResponse } from '@/api/users/certificateRecords';

const toId = (value: string | number | null | undefined) => Number(value) || undefined;

/** Route parameters for "ScheduleService". Its form asks for missing values. */
export const getBookingParams = (
  { entityData }: Pick<UserCertificateResponse, 'entityData'>,
  category: string | number | undefined,
) => ({ carId: toId(entityData?.lsId), categoryId: toId(category) });
