import { reportCrash, startCrashReports } from '@/platform/crashReports';
import { deviceInfo } from '@/platform/deviceInfo';
import { buildConfig } from '@/services/config/buildConfig';
import { API_URL } from '@/services/config/environment';
import { IS_DEV, isProdMode } from '@/services/constants/flags';
import { aLogger } from '@/services/logger/aLogger';
import { stripText } from '@/services/logger/stripText';

/** Not worth a report: a closed share sheet, a lost analytics event. */
const IGNORED_ERRORS = ['User did not share', 'Warning: thrown error while log event to appsflyer'];

/** Called first in the app's entry module, so that early errors are reported, too. */
export function initSentry(): void {
  if (IS_DEV) return;
  const { appVersion, applicationId, buildNumber } = deviceInfo;
  startCrashReports({
    dsn: buildConfig.REACT_SENTRY_DSN,
    environment: buildConfig.REACT_DEPLOYMENT_TYPE.toLowerCase() || 'production',
    release: `${applicationId}@${appVersion}+${buildNumber}`,
    distribution: buildNumber,
    errorSampleRate: isProdMode ? 0.25 : 1,
    traceSampleRate: isProdMode ? 0.5 : 1,
    // An empty URL would match every request.
    tracedAddresses: [API_URL, buildConfig.REACT_HYDRA_URL].filter(Boolean),
    ignoredErrors: IGNORED_ERRORS,
    dataDepth: 5,
    cleanText: stripText,
  });
  aLogger.subscribe(({ details, error, level, message }) =>
    level === 'error' ? reportCrash(error, { message, details }) : undefined,
  );
}
