import { reportAnalyticsEvent, startAnalytics } from '@/platform/analytics';
import { reportAttributionEvent, startAttribution } from '@/platform/attribution';
import type { PushMessage } from '@/platform/push/types';
import { getTokenClaims } from '@/services/auth/tokens/tokenClaims';
import { buildConfig } from '@/services/config/buildConfig';
import { IS_DEV } from '@/services/constants/flags';
import { aLogger } from '@/services/logger/aLogger';
import { getIsFirstLaunch } from '@/services/storage/firstLaunch';
import { getAppVersion } from '@/services/utils/appDetails';

const SESSION_TIMEOUT_SECONDS = 120;
/** The attribution service rejects longer event names. */
const MAX_ATTRIBUTION_NAME = 45;

// Read while this module loads, because the app counts the current launch soon after that.
const isKnownInstall = !getIsFirstLaunch();

let isInitialised = false;
let isStatisticsAllowed = false;

/** Starts analytics and attribution. After an error it can be called again. */
export async function initAnalyticsTracking(isSendingAllowed: boolean): Promise<void> {
  if (isInitialised) return;
  try {
    startAnalytics({
      apiKey: buildConfig.REACT_APPMETRICA_KEY,
      appVersion: getAppVersion(),
      userId: getTokenClaims()?.sub,
      sessionTimeoutSeconds: SESSION_TIMEOUT_SECONDS,
      isKnownInstall,
      isSendingAllowed,
    });
    await startAttribution(buildConfig.REACT_APPSFLYER_DEV_KEY);
    isInitialised = true;
    isStatisticsAllowed = isSendingAllowed;
  } catch (cause) {
    aLogger.error(new Error('Error on AnalyticsTracking init', { cause }));
  }
}

export const getIsTrackingEnabled = (): boolean => isInitialised && !IS_DEV && isStatisticsAllowed;

/** Sends an event to both services. Never rejects. Events before the start are lost. */
export async function trackAnalyticsEvent(
  name: string,
  payload: Record<string, unknown> | unknown[] = {},
): Promise<void> {
  if (!getIsTrackingEnabled()) return;
  const parameters = Array.isArray(payload) ? { payload } : payload;
  try {
    reportAnalyticsEvent(name, parameters);
    await reportAttributionEvent(name.slice(0, MAX_ATTRIBUTION_NAME), parameters);
  } catch (cause) {
    aLogger.debugError(new Error('Warning: thrown error while log event to appsflyer', { cause }));
  }
}

/** Silent pushes with which the attribution service detects uninstalled apps. Do not show or count them. */
export const isUninstallTrackingNotification = ({ data }: PushMessage): boolean =>
  data !== undefined && Object.hasOwn(data, 'af-uinstall-tracking');
