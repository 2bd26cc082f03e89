import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

const SIX_HOURS = 6 * 3_600_000;

const getUnlockEnd = () => storage.general.getNumber(GeneralStorageKeysEnum.PINCODE_EXPIRE_TIME);

/** Whether the PIN need not be entered again yet. */
export function checkIsPinAuthValid(): boolean {
  const end = getUnlockEnd();
  const isValid = !!end && end > Date.now();
  if (!isValid) aLogger.info('PIN AUTH IS NOT VALID', end ? new Date(end).toLocaleString() : null);
  return isValid;
}

export function checkIsPinExpired(
  onValid?: (until: number) => void,
  onExpired?: (since?: number) => void,
): void {
  const end = getUnlockEnd();
  if (end && end > Date.now()) onValid?.(end);
  else onExpired?.(end);
}

export function setPinExpiration(duration: number = SIX_HOURS): void {
  storage.general.set(GeneralStorageKeysEnum.PINCODE_EXPIRE_TIME, Date.now() + duration);
}
