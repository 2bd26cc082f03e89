import { createContext } from 'react';

import type { AppRouteName, AppRouteParams } from '@/navigation/routeParams';

import type { DealerSystemClaims, TokenClaims } from './tokens/tokenClaims';

/** Claims of the access token, and of the dealer-system token if the user is linked to that system. */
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
  /** Called when the main button is tapped. */
  onClose?: () => void;
}

export type ShowActionModal = (options: ActionModalOptions) => unknown;

/** Does not contain the access token: each renewal would re-render all components that use it. */
export interface AuthContextValue {
  /** Null until the start-up has read the stored tokens. */
  isAuth: boolean | null;
  /** True after the PIN or biometrics were accepted, until the app is locked again. */
  isPinAuth: boolean;
  userData: UserData | null;
  /**
   * Resolves to true for a signed-in user. Opens the sign-in for a guest, who then returns to the given route,
   * by default to the current one.
   */
  checkAuthOrNavigateToLogin: <Name extends AppRouteName>(
    showActionModal: ShowActionModal,
    routeName?: Name,
    routeParams?: AppRouteParams[Name],
  ) => Promise<boolean>;
  setIsPinAuth: (isPinAuth: boolean) => void;
  handleChangeAuth: (isAuth: boolean) => void;
  /** Deletes the user's data from this device. Never rejects. */
  handleLogout: () => Promise<void>;
  /** Reads the user from the token, by default the stored one. */
  loadUserData: (token?: string | null) => UserData | undefined;
  /** Both callbacks receive the end of the PIN unlock in milliseconds since 1970. */
  checkIsPinExpired: (onValid?: (until: number) => void, onExpired?: (since?: number) => void) => void;
  /** Starts a PIN unlock, six hours long by default. */
  setPinExpiration: (durationMs?: number) => void;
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
