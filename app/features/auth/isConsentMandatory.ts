import type { AuthRouteParams } from './routeParams';

/** Whether the policies of this "PolicyConfirmation" must be accepted before the app can be used. */
export const isConsentMandatory = (params: AuthRouteParams['PolicyConfirmation']): boolean =>
  !params?.filterType;
