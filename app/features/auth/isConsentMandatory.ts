import type { AuthRouteParams } from './routeParams';

/** True if the app cannot be used before these policies are accepted. */
export const isConsentMandatory = (params: AuthRouteParams['PolicyConfirmation']): boolean =>
  !params?.filterType;
