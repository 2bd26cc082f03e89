import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

const { IS_SIGNING_OUT, PINCODE_EXPIRE_TIME } = GeneralStorageKeysEnum;
const SIX_HOURS = 6 * 3_600_000;
/** The system sets a clock right by seconds now and then, which must not ask an owner for the PIN. */
const CLOCK_CORRECTION = 60_000;

/**
 * The end of the last unlock and whether it is still to come. An end further ahead than an unlock lasts means
 * that the clock was set back since. Whatever has ended is forgotten: no clock brings it back to life.
 */
function readUnlock() {
  const end = storage.general.getNumber(PINCODE_EXPIRE_TIME);
  const left = (end ?? 0) - Date.now();
  const isValid = left > 0 && left <= SIX_HOURS + CLOCK_CORRECTION;
  if (!isValid) endPinUnlock();
  return { end, isValid };
}

export const endPinUnlock = (): void => storage.general.delete(PINCODE_EXPIRE_TIME);

/** Whether the PIN need not be entered again yet. */
export function checkIsPinAuthValid(): boolean {
  const { end, isValid } = readUnlock();
  if (!isValid) aLogger.info('PIN AUTH IS NOT VALID', end ? new Date(end).toLocaleString() : null);
  return isValid;
}

export function checkIsPinExpired(
  onValid?: (until: number) => void,
  onExpired?: (since?: number) => void,
): void {
  const { end, isValid } = readUnlock();
  if (end && isValid) onValid?.(end);
  else onExpired?.(end);
}

export function setPinExpiration(duration: number = SIX_HOURS): void {
  // Leaving the app prolongs the unlock, also in the middle of a sign-out.
  if (storage.general.getBoolean(IS_SIGNING_OUT)) return;
  storage.general.set(PINCODE_EXPIRE_TIME, Date.now() + duration);
}
