/** Result of a password login: a session, or a `userId` whose phone must be verified first. */
export type IdentityLoginResult =
  | {
      sessionToken: string;
      /** Continues the authorization. Redirects to the app's redirect URL with the authorization code. */
      url: string;
    }
  | { userId: string; isRegistration: boolean };

export interface VerificationFlowInfo {
  flowId: string;
  /** Start of the resend countdown. */
  issuedAt: string;
  /** After this a new code must be requested. */
  expiresAt: string;
  sentTo: string;
  /** How the code was sent; SMS when absent. */
  codeTransport?: string;
}

export interface IdentityUser {
  id: string;
  phone: string;
  username?: string;
  firstName?: string;
  lastName?: string;
  patronymic?: string;
}

export interface IdentityTraits {
  first_name?: string;
  last_name?: string;
  middle_name?: string;
  email?: string;
  username?: string;
}

interface PasswordLogin {
  loginChallengeId: string;
  flowId: string;
  password: string;
}

export interface PhoneLogin extends PasswordLogin {
  phone: string;
}

export interface DealerLogin extends PasswordLogin {
  username: string;
  /** In lower case, as in all requests to the identity service. */
  brand: string;
}

export interface SignUpBody {
  flowId: string;
  username: string;
  phone: string;
  password: string;
  referrerCode?: string;
  referrerId?: string;
}

export interface VerificationCompletion {
  code: string;
  flowId: string;
  userId: string;
  isRegistration: boolean;
}
