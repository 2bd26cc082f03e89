import { jwtDecode } from 'jwt-decode';

import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

export interface TokenTraits {
  email?: string;
  phone?: string;
  username?: string;
  first_name?: string;
  middle_name?: string;
  last_name?: string;
  /** The dealer-system token, also a JWT; absent if the user is not linked to that system. */
  ls?: string;
}

/** Decoded, but not verified: the services do that. */
export interface TokenClaims {
  sub: string;
  /** Seconds since 1970. */
  exp: number;
  ext: TokenTraits;
}

export interface DealerSystemClaims {
  exp?: number;
  /** Code of the user's brand. */
  CarTypeId?: number | string;
}

/** Decodes the token, by default the stored access token. Null if there is none or it is malformed. */
export function getTokenClaims<Claims = TokenClaims>(token?: string | null): Claims | null {
  const source = token || storage.getAccessToken();
  if (!source) return null;
  try {
    return jwtDecode<Claims>(source);
  } catch (failure) {
    // The text in brackets may contain a part of the token.
    const reason = failure instanceof Error ? failure.message.split(' (')[0] : undefined;
    aLogger.error(new Error('Cannot decode token'), undefined, reason);
    return null;
  }
}
