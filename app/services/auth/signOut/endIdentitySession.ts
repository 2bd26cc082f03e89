import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { IDPClientApi } from '../identity/IDPClientApi';
import { endPinUnlock } from '../pinUnlock';

/**
 * First step of each sign-out that the user starts. Limited in time; never rejects. If the app is closed during the
 * sign-out, it stays locked, and the next start completes the sign-out.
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
