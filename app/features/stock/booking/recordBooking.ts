import type { BookingCarDto } from '@/api/shop/BookingCarApi';
import { BookingCarApi } from '@/services/backend/registry/shop';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

/** The id of the user who has shared a car with this user. */
export const getCarReferrer = () =>
  storage.general.getString(GeneralStorageKeysEnum.CAR_REFERRER) || undefined;

/** Reports a paid booking to the shop. Deletes the referrer, even after an error. Never rejects. */
export async function recordBooking(bookingData: BookingCarDto): Promise<void> {
  const userInvitingId = getCarReferrer();
  const body = { ...bookingData, userInvitingId };
  try {
    await BookingCarApi.bookingCarControllerCreate(body);
  } catch (cause) {
    aLogger.error(new Error('Error on car booking creation', { cause }), undefined, { body });
  }
  if (userInvitingId) storage.general.delete(GeneralStorageKeysEnum.CAR_REFERRER);
}
