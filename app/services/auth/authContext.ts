import { createContext } from 'react';

import type { AppRouteName, AppRouteParams } from '@/navigation/routeParams';

import type { DealerSystemClaims, TokenClaims } from './tokens/tokenClaims';

/** The access token's claims, with those of the dealer-system token when the user is linked there. */
export interface UserData extends TokenClaims {
  lsData?: DealerSystemClaims;
  /** Code of the user's brand. */
  brand?: number;
}

export interface ActionModalOptions {
  isTitleDisabled?: boolean;
  isIconDisabled?: boolean;
  text?: string;
  buttonText?: string;
  cancelText?: string;
  /** Called when the main button is pressed. */
  onClose?: () => void;
}

/** Opens the app's one action modal. */
export type ShowActionModal = (options: ActionModalOptions) => unknown;

/** Holds no token, which changes far more often than the user: it is read where it is sent. */
export interface AuthContextValue {
  /** Null until the start-up sequence has looked at the stored tokens. */
  isAuth: boolean | null;
  /** The PIN or biometrics have been passed since the app was last locked. */
  isPinAuth: boolean;
  userData: UserData | null;
  /**
   * True for a signed-in user. A guest is sent to sign in and later comes back to the given route,
   * or to where they were.
   */
  checkAuthOrNavigateToLogin: <Name extends AppRouteName>(
    showActionModal: ShowActionModal,
    routeName?: Name,
    routeParams?: AppRouteParams[Name],
  ) => Promise<boolean>;
  setIsPinAuth: (isPinAuth: boolean) => void;
  handleChangeAuth: (isAuth: boolean) => void;
  /** Forgets the user on this device. Never fails. */
  handleLogout: () => Promise<void>;
  /** Reads the user from the given token, else from the stored one. */
  loadUserData: (token?: string | null) => UserData | undefined;
  /** Both functions receive the end of the PIN unlock in milliseconds since 1970. */
  checkIsPinExpired: (onValid?: (until: number) => void, onExpired?: (since?: number) => void) => void;
  /** Starts a PIN unlock of so many milliseconds, six hours by default. */
  setPinExpiration: (duration?: number) => void;
}

export const AuthContext = createContext<AuthContextValue>({
  isAuth: null,
  isPinAuth: false,
  userData: null,
  checkAuthOrNavigateToLogin: () => Promise.resolve(false),
  setIsPinAuth: () => undefined,
  handleChangeAuth: () => undefined,
  handleLogout: () => Promise.resolve(),
  loadUserData: () => undefined,
  checkIsPinExpired: () => undefined,
  setPinExpiration: () => undefined,
});
