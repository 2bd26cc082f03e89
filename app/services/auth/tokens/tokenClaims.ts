import { jwtDecode } from 'jwt-decode';

import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

/** The user's traits. */
export interface TokenTraits {
  email?: string;
  phone?: string;
  username?: string;
  first_name?: string;
  middle_name?: string;
  last_name?: string;
  /** The dealer-system token, itself a JWT; absent when the user is not linked to the dealer system. */
  ls?: string;
}

/** What an access token or a dealer-system token says. Not proof of anything: the services check it. */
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

/** The claims of the given token, or else of the stored access token; null when there is none to read. */
export function getTokenClaims<Claims = TokenClaims>(token?: string | null): Claims | null {
  const source = token || storage.getAccessToken();
  if (!source) return null;
  try {
    return jwtDecode<Claims>(source);
  } catch (failure) {
    // What follows the bracket may quote the token.
    const reason = failure instanceof Error ? failure.message.split(' (')[0] : undefined;
    aLogger.error(new Error('Cannot decode token'), undefined, reason);
    return null;
  }
}
