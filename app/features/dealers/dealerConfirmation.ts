import { getTokenClaims } from '@/services/auth/tokens/tokenClaims';
import { PersistStorageKeysEnum, storage } from '@/services/storage/storage';

const getDealerConfirmedKey = (userId: string) => `${PersistStorageKeysEnum.DEALER_CONFIRMED}_${userId}`;

/** Whether a dealer-system token is there and has not run out. */
export function isLsTokenActive(token?: string | null): boolean {
  const expiry = token ? getTokenClaims<{ exp?: number }>(token)?.exp : undefined;
  return expiry !== undefined && expiry * 1000 >= Date.now();
}

/** Whether the signed-in user, linked to the dealer system, has yet to confirm their personal dealer on this device. */
export function isDealerConfirmRequired(): boolean {
  const claims = getTokenClaims();
  if (!claims?.sub || !isLsTokenActive(claims.ext?.ls)) return false;
  return !storage.persist.getBoolean(getDealerConfirmedKey(claims.sub));
}

export function setDealerConfirmed(): void {
  const userId = getTokenClaims()?.sub;
  if (userId) storage.persist.set(getDealerConfirmedKey(userId), true);
}
