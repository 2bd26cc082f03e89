import { isUnanswered } from '@/services/errors/isUnanswered';

import { stripError, stripSecrets } from './stripSecrets';
import { stripText } from './stripText';

export type LogLevel = 'debug' | 'info' | 'warn' | 'error' | 'debugError';

export interface LogEntry {
  level: LogLevel;
  message: string;
  /** Present when a failure was logged. Like everything here it is already free of secrets. */
  error?: Error;
  /** The failure's answer, code and causes, and what the caller added. */
  details?: unknown;
}

/** Receives every entry; may give the id under which it filed the entry. */
export type LogSink = (entry: LogEntry) => string | undefined;

const sinks = new Set<LogSink>();

// Release builds write nothing to the device's log, which other tools on the device can read.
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
      // Logging must never be what breaks the app.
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
 * The one way to the log and to crash reports. Whatever is handed over is stripped of secrets, personal
 * data and what failed requests have sent first, so failures can be logged as they are.
 */
export const aLogger = {
  debug: logText('debug'),
  info: logText('info'),
  warn,
  /**
   * Gives the id of the crash report that was filed, if any. None is for a request without an answer: networks
   * come and go, so that is a warning wherever it is noticed.
   */
  error: (...failure: Parameters<typeof logError>): string | undefined =>
    (isUnanswered(failure[0]) ? warn : logError)(...failure),
  /** A failure that is expected now and then: it is written, but is no report of its own. */
  debugError: logFailure('debugError'),

  /** A short unique id; the lines of one operation start with it in square brackets. */
  createId: (): string => {
    lastId += 1;
    return `${Date.now().toString(36)}-${lastId}`;
  },

  /** Passes every entry on, e.g. to crash reports; gives the function that ends it. */
  subscribe: (sink: LogSink): (() => void) => {
    sinks.add(sink);
    return () => {
      sinks.delete(sink);
    };
  },
};
