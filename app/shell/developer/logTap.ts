import { isProdMode } from '@/services/constants/flags';
import { aLogger, type LogSink } from '@/services/logger/aLogger';

/** Built apps do not print their log. A test can read it by setting `appLogSink` on the page, except in a release. */
export function offerLog(): void {
  const { appLogSink } = globalThis as { appLogSink?: LogSink };
  if (appLogSink && !isProdMode) aLogger.subscribe(appLogSink);
}
