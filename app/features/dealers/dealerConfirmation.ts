import { getTokenClaims } from '@/services/auth/tokens/tokenClaims';
import { PersistStorageKeysEnum, storage } from '@/services/storage/storage';

const getDealerConfirmedKey = (userId: string) => `${PersistStorageKeysEnum.DEALER_CONFIRMED}_${userId}`;

/** Whether there is a token of the dealer system that has not expired. */
export function isLsTokenActive(token?: string | null): boolean {
  const expiry = token ? getTokenClaims<{ exp?: number }>(token)?.exp : undefined;
  return expiry !== undefined && expiry * 1000 >= Date.now();
}

/** Whether the user is linked to the dealer system and has not confirmed the personal dealer on this device yet. */
export function isDealerConfirmRequired(): boolean {
  const claims = getTokenClaims();
  if (!claims?.sub || !isLsTokenActive(claims.ext?.ls)) return false;
  return !storage.persist.getBoolean(getDealerConfirmedKey(claims.sub));
}

export function setDealerConfirmed(): void {
  const userId = getTokenClaims()?.sub;
  if (userId) storage.persist.set(getDealerConfirmedKey(userId), true);
}
