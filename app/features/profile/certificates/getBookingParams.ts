import type { UserCertificateResponse } from '@/api/users/certificateRecords';

const toId = (value: string | number | null | undefined) => Number(value) || undefined;

/** What the booking form is opened with; it asks the user for whatever is not known. */
export const getBookingParams = (
  { entityData }: Pick<UserCertificateResponse, 'entityData'>,
  category: string | number | undefined,
) => ({ carId: toId(entityData?.lsId), categoryId: toId(category) });
