import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

const { IS_SIGNING_OUT, PINCODE_EXPIRE_TIME } = GeneralStorageKeysEnum;
const SIX_HOURS_MS = 6 * 3_600_000;
/** Automatic corrections of the system clock must not lock the app. */
const CLOCK_TOLERANCE_MS = 60_000;

/**
 * An end that is further away than an unlock can last means that the clock was set back: the unlock has expired.
 * An expired unlock is deleted, so that setting the clock back cannot make it valid again.
 */
function readUnlock() {
  const end = storage.general.getNumber(PINCODE_EXPIRE_TIME);
  const left = (end ?? 0) - Date.now();
  const isValid = left > 0 && left <= SIX_HOURS_MS + CLOCK_TOLERANCE_MS;
  if (!isValid) endPinUnlock();
  return { end, isValid };
}

export const endPinUnlock = (): void => storage.general.delete(PINCODE_EXPIRE_TIME);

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

export function setPinExpiration(durationMs: number = SIX_HOURS_MS): void {
  // This runs each time the app goes to the background, and must not restore an unlock that a sign-out has deleted.
  if (storage.general.getBoolean(IS_SIGNING_OUT)) return;
  storage.general.set(PINCODE_EXPIRE_TIME, Date.now() + durationMs);
}
