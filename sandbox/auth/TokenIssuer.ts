import { jwtVerify, SignJWT } from 'jose';

import { formatPhone } from './phone';
import { randomToken } from '../control/secrets';
import { brandCodes } from '../data/brands';
import type { User } from '../data/users';
import type { World } from '../data/world';
import { AUDIENCE } from '../settings';
import { seal, SIGNING_KEY, unseal } from './sealed';

const ISSUER = 'a-and-l-sandbox';
const ALGORITHM = 'HS256';
const REFRESH = 'refresh';
const DEFAULT_LIFE_SECONDS = 3600;
const DEALER_TOKEN_LIFE_SECONDS = 30 * 24 * 3600;

export interface TokenResponse {
  access_token: string;
  refresh_token?: string;
  expires_in: number;
  token_type: 'bearer';
  scope: string;
}

interface RefreshGrant {
  userId: string;
  scope: string;
  /** Shared by all tokens that were issued from one sign-in. */
  familyId: string;
  generation: number;
  /** Makes each token unique, also when two are issued in the same second. */
  nonce: string;
}

/**
 * Signs access tokens, rotates refresh tokens and finds the user of a token. The tokens contain all that is
 * needed to verify them, so they stay valid after a restart. Only used and revoked tokens are stored, in
 * memory.
 */
export class TokenIssuer {
  lifeSeconds = DEFAULT_LIFE_SECONDS;

  private usedRefreshTokens = new Set<string>();
  private revokedFamilies = new Set<string>();
  /** Access tokens of an earlier generation are rejected, even if they have not expired. */
  private accessGeneration = 1;
  private refreshGeneration = 1;

  constructor(private getWorld: () => World) {}

  async issue(user: User, scope: string, familyId = randomToken()): Promise<TokenResponse> {
    const response: TokenResponse = {
      access_token: await this.signAccessToken(user),
      expires_in: this.lifeSeconds,
      token_type: 'bearer',
      scope,
    };
    if (scope.split(' ').includes('offline_access')) {
      const grant: RefreshGrant = {
        userId: user.id,
        scope,
        familyId,
        generation: this.refreshGeneration,
        nonce: randomToken(8),
      };
      response.refresh_token = seal(REFRESH, grant);
    }
    return response;
  }

  /** Null means "invalid_grant": the token is unknown, revoked or already used, or the user is deleted. */
  async refresh(refreshToken: string): Promise<TokenResponse | null> {
    const grant = unseal<RefreshGrant>(REFRESH, refreshToken);
    if (!grant || grant.generation < this.refreshGeneration) return null;
    // A reused refresh token may be stolen, so all tokens of its sign-in are revoked.
    if (this.usedRefreshTokens.has(refreshToken)) this.revokedFamilies.add(grant.familyId);
    if (this.revokedFamilies.has(grant.familyId)) return null;
    const user = this.getWorld().users.find(({ id }) => id === grant.userId);
    if (!user) return null;
    this.usedRefreshTokens.add(refreshToken);
    return this.issue(user, grant.scope, grant.familyId);
  }

  /** The user id in a valid access token, even if that user has been deleted since. */
  async readSubject(accessToken: string): Promise<string | null> {
    try {
      const { payload } = await jwtVerify(accessToken, SIGNING_KEY, { issuer: ISSUER, audience: AUDIENCE });
      return Number(payload.generation) >= this.accessGeneration ? (payload.sub ?? null) : null;
    } catch {
      return null;
    }
  }

  async readUser(accessToken: string): Promise<User | null> {
    const subject = await this.readSubject(accessToken);
    return this.getWorld().users.find(({ id }) => id === subject) ?? null;
  }

  resetLife(): void {
    this.lifeSeconds = DEFAULT_LIFE_SECONDS;
  }

  expireAccessTokens(): void {
    this.accessGeneration += 1;
  }

  revokeRefreshTokens(): void {
    this.refreshGeneration += 1;
  }

  private async signAccessToken(user: User): Promise<string> {
    const dealerToken = await this.signDealerToken(user);
    const ext = {
      email: user.email,
      phone: formatPhone(user.phone),
      username: user.username,
      first_name: user.firstName,
      middle_name: user.patronymic,
      last_name: user.lastName,
      ...(dealerToken ? { ls: dealerToken } : {}),
    };
    return this.sign({ ext, generation: this.accessGeneration }, user.id, this.lifeSeconds);
  }

  private async signDealerToken(user: User): Promise<string | null> {
    const client = this.getWorld().dealerClients.find(({ id }) => id === user.dealerClientId);
    if (!client) return null;
    const claims = { CarTypeId: String(brandCodes[client.brand]), ClientId: client.id };
    return this.sign(claims, String(client.id), client.hasExpiredToken ? -1 : DEALER_TOKEN_LIFE_SECONDS);
  }

  private async sign(claims: Record<string, unknown>, subject: string, lifeSeconds: number): Promise<string> {
    const now = Math.floor(Date.now() / 1000);
    return new SignJWT(claims)
      .setProtectedHeader({ alg: ALGORITHM })
      .setSubject(subject)
      .setIssuer(ISSUER)
      .setAudience(AUDIENCE)
      .setJti(randomToken(8))
      .setIssuedAt(now)
      .setExpirationTime(now + lifeSeconds)
      .sign(SIGNING_KEY);
  }
}
