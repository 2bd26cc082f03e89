import { sha256 } from '@noble/hashes/sha2.js';

import { buildConfig } from '@/services/config/buildConfig';
import { storage } from '@/services/storage/storage';

import { generateRandomString, toUrlSafeBase64 } from './randomString';

const SCOPE = 'offline_access openid';
const FIXED_QUERY =
  'access_type=offline&response_type=code&response_mode=fragment&code_challenge_method=S256&refresh=true';

const createChallenge = (verifier: string): string =>
  toUrlSafeBase64(sha256(new TextEncoder().encode(verifier))).replace(/=+$/, '');

interface AuthorizeOptions {
  authUrl: string;
  clientId: string;
  redirectUrl: string;
  scope: string;
  audience: string;
  locale?: string;
}

/**
 * Creates the URL that starts a sign-in (authorization code with PKCE). Replaces the stored code verifier: only the
 * authorization code of the latest URL can be exchanged.
 */
export function authCreateRedirectUrl(options: AuthorizeOptions): string {
  const verifier = generateRandomString(43);
  storage.codeVerifier.set(verifier);
  const query = new URLSearchParams([
    ['state', generateRandomString(20)],
    ['code_challenge', createChallenge(verifier)],
    ['scope', options.scope],
    ['redirect_uri', options.redirectUrl],
    ['audience', options.audience],
    ['client_id', options.clientId],
    ['brand', buildConfig.REACT_BRAND],
  ]);
  if (options.locale) query.append('locale', options.locale);
  return `${options.authUrl}/oauth2/auth?${FIXED_QUERY}&${query.toString()}`;
}

export const getAuthUrl = (locale: string | undefined, audience: string): string =>
  authCreateRedirectUrl({
    authUrl: buildConfig.REACT_HYDRA_URL,
    clientId: buildConfig.REACT_HYDRA_CLIENT_ID,
    redirectUrl: buildConfig.REACT_AUTH_REDIRECT_URL,
    scope: SCOPE,
    audience,
    locale,
  });
