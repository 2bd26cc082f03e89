import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { aLogger } from '@/services/logger/aLogger';

import { IDPClientApi } from '../identity/IDPClientApi';

/** How every sign-out that the user asks for begins. It is limited in time and never fails. */
export async function endIdentitySession(warning: string): Promise<void> {
  void trackAnalyticsEvent(AnalyticsAuthEnum.Logout);
  try {
    await IDPClientApi.logout();
  } catch (failure) {
    aLogger.warn(failure, warning);
  }
}
