import { hasNoResponse } from '@/services/errors/hasNoResponse';

import { stripError, stripSecrets } from './stripSecrets';
import { stripText } from './stripText';

export type LogLevel = 'debug' | 'info' | 'warn' | 'error' | 'debugError';

export interface LogEntry {
  level: LogLevel;
  message: string;
  /** Only if an error was logged. All fields are already free of secrets. */
  error?: Error;
  /** Response, code and causes of the error, and the data that the caller passed. */
  details?: unknown;
}

/** Receives every entry. May return an id, like that of the crash report. */
export type LogSink = (entry: LogEntry) => string | undefined;

const sinks = new Set<LogSink>();

// Security: release builds log nothing to the console, because other tools can read the device's log.
const writeToConsole = (entry: LogEntry) => {
  if (!__DEV__) return;
  const method = { debug: 'debug', info: 'info', warn: 'warn', error: 'error', debugError: 'warn' } as const;
  const parts = [entry.message, entry.details].filter((part) => part !== undefined);
  // eslint-disable-next-line no-console -- the one place that may
  console[method[entry.level]](...parts);
};

function write(entry: LogEntry): string | undefined {
  writeToConsole(entry);
  const ids = [...sinks].map((sink) => {
    try {
      return sink(entry);
    } catch {
      // An error while logging must not crash the app.
      return undefined;
    }
  });
  return ids.find(Boolean);
}

const logText =
  (level: LogLevel) =>
  (message: string, data?: unknown): void => {
    write({
      level,
      message: stripText(message),
      details: data === undefined ? undefined : stripSecrets(data),
    });
  };

const logFailure =
  (level: LogLevel) =>
  (failure: unknown, message?: string, data?: unknown): string | undefined => {
    const error = stripError(failure);
    const details = {
      failure: stripSecrets(failure),
      ...(data !== undefined && { data: stripSecrets(data) }),
    };
    return write({ level, message: message ? stripText(message) : error.message, error, details });
  };

const warn = logFailure('warn');
const logError = logFailure('error');

let lastId = 0;

/**
 * Use it for all logs and crash reports. It removes secrets, personal data and request bodies, so errors can
 * be passed unchanged.
 */
export const aLogger = {
  debug: logText('debug'),
  info: logText('info'),
  warn,
  /**
   * Returns the id of the crash report, if one was sent. A request without a response is only logged as a
   * warning, because lost connections are normal.
   */
  error: (...failure: Parameters<typeof logError>): string | undefined =>
    (hasNoResponse(failure[0]) ? warn : logError)(...failure),
  /** For expected errors: logs them without a crash report. */
  debugError: logFailure('debugError'),

  /** A short unique id. Write it in square brackets at the start of all log lines of one operation. */
  createId: (): string => {
    lastId += 1;
    return `${Date.now().toString(36)}-${lastId}`;
  },

  /** Passes every entry to `sink`, for example for crash reports. Returns an unsubscribe function. */
  subscribe: (sink: LogSink): (() => void) => {
    sinks.add(sink);
    return () => {
      sinks.delete(sink);
    };
  },
};
