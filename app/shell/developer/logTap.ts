import { isProdMode } from '@/services/constants/flags';
import { aLogger, type LogSink } from '@/services/logger/aLogger';

/** A built app writes its log nowhere. A test that wants to read it gives the page `appLogSink`; no release looks. */
export function offerLog(): void {
  const { appLogSink } = globalThis as { appLogSink?: LogSink };
  if (appLogSink && !isProdMode) aLogger.subscribe(appLogSink);
}
