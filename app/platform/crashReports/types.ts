import type { ComponentType } from 'react';

export type CleanText = (text: string) => string;

export interface CrashReportsConfig {
  /** If empty, all calls do nothing. The browser version needs no DSN: it reports to the sandbox. */
  dsn: string;
  environment: string;
  release: string;
  distribution: string;
  /** From 0 to 1. */
  errorSampleRate: number;
  traceSampleRate: number;
  /** Trace headers are only sent to these URLs. */
  tracedAddresses: string[];
  /** Errors whose message contains one of these texts are not sent. */
  ignoredErrors: string[];
  dataDepth: number;
  /** Applied to data that the SDK collects itself, like uncaught errors and request URLs. */
  cleanText: CleanText;
}

export interface CrashReportUser {
  id: string;
  email?: string;
  userName?: string;
}

export interface CrashFeedback {
  /** Id of the report that the feedback belongs to, or "". */
  reportId: string;
  name: string;
  email: string;
  message: string;
}

/** Call it before any other code, so that early errors are reported too. */
export type StartCrashReports = (config: CrashReportsConfig) => void;

/** Returns the id of the report, or undefined if the service is off. Do not pass secrets in `details`. */
export type ReportCrash = (error: unknown, details?: Record<string, unknown>) => string | undefined;

export type SetCrashReportUser = (user: CrashReportUser | null) => void;

export type SendCrashFeedback = (feedback: CrashFeedback) => void;

/** Starts a trace at every change of route. */
export type RegisterRoutingInstrumentation = (navigationContainerRef: unknown) => void;

/** Wraps the root component. Call it after the start. */
export type WithCrashReports = <P extends object>(Root: ComponentType<P>) => ComponentType<P>;
