import { aLogger } from '@/services/logger/aLogger';

import type { UserData } from './authContext';
import { type DealerSystemClaims, getTokenClaims } from './tokens/tokenClaims';

/** The brand of a dealer-system client without a known one. */
const DEFAULT_BRAND = 301;

/** Who the token stands for; nothing when it cannot be read. Without a token the stored one is read. */
export function readUserData(token?: string | null): UserData | undefined {
  const claims = getTokenClaims(token);
  if (!claims) return undefined;
  if (!claims.ext?.ls) return claims;
  const lsData = getTokenClaims<DealerSystemClaims>(claims.ext.ls);
  if (!lsData) {
    aLogger.error(new Error('Error on AT decode'));
    return undefined;
  }
  return { ...claims, lsData, brand: Number(lsData.CarTypeId) || DEFAULT_BRAND };
}
