import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { IDPClientApi } from '../identity/IDPClientApi';
import { endPinUnlock } from '../pinUnlock';

/**
 * How every sign-out that the user asks for begins. It is limited in time and never fails. The app may be closed
 * at any moment from here on: nobody gets in any more, and the next start finishes the work.
 */
export async function endIdentitySession(warning: string): Promise<void> {
  endPinUnlock();
  storage.general.set(GeneralStorageKeysEnum.IS_SIGNING_OUT, true);
  void trackAnalyticsEvent(AnalyticsAuthEnum.Logout);
  try {
    await IDPClientApi.logout();
  } catch (failure) {
    aLogger.warn(failure, warning);
  }
}
