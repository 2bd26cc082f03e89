import { aLogger } from '@/services/logger/aLogger';

import type { UserData } from './authContext';
import { type DealerSystemClaims, getTokenClaims } from './tokens/tokenClaims';

/** For dealer-system users without a brand. */
const DEFAULT_BRAND = 301;

/** Reads the user from the token, by default the stored one. Undefined if it is malformed. */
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
