import { randomToken } from '../control/secrets';

const LIFE_MS = 10 * 60 * 1000;

export interface AuthorizeRequest {
  redirectUri: string;
  state: string;
  scope: string;
  codeChallenge: string;
}

interface Accepted {
  request: AuthorizeRequest;
  userId: string;
}

/** OAuth authorize requests, until the sign-in is finished and the client exchanges the verifier. */
export class LoginRequests {
  private waiting = new Map<string, { request: AuthorizeRequest; expiresAt: number }>();
  private accepted = new Map<string, Accepted>();

  open(request: AuthorizeRequest): string {
    const challenge = randomToken();
    this.waiting.set(challenge, { request, expiresAt: Date.now() + LIFE_MS });
    return challenge;
  }

  isOpen(challenge: unknown): boolean {
    return (this.waiting.get(String(challenge))?.expiresAt ?? 0) > Date.now();
  }

  /** Returns the login verifier, with which the authorize request continues. A challenge can be used once. */
  accept(challenge: string, userId: string): string {
    const login = this.waiting.get(challenge);
    if (!login) throw new Error('Unknown login challenge');
    this.waiting.delete(challenge);
    const verifier = randomToken();
    this.accepted.set(verifier, { request: login.request, userId });
    return verifier;
  }

  takeAccepted(verifier: string): Accepted | null {
    const accepted = this.accepted.get(verifier) ?? null;
    this.accepted.delete(verifier);
    return accepted;
  }
}
