import type { ComponentType } from 'react';

/** Takes secrets and personal data out of a text. */
export type CleanText = (text: string) => string;

export interface CrashReportsConfig {
  /**
   * Address of the crash-report project; empty: nothing is collected or sent, and every later call does
   * nothing. The browser reports to the sandbox without one.
   */
  dsn: string;
  environment: string;
  release: string;
  distribution: string;
  /** Shares between 0 and 1. */
  errorSampleRate: number;
  traceSampleRate: number;
  /** Only requests to these addresses carry trace headers. */
  tracedAddresses: string[];
  /** Errors with these words in their message are not sent. */
  ignoredErrors: string[];
  /** Levels of nested data that a report keeps. */
  dataDepth: number;
  /** For what the service collects by itself: uncaught errors and the addresses of requests. */
  cleanText: CleanText;
}

export interface CrashReportUser {
  id: string;
  email?: string;
  userName?: string;
}

export interface CrashFeedback {
  /** Id of the report that the feedback is about; "" when there is none. */
  reportId: string;
  name: string;
  email: string;
  message: string;
}

/** To be called before anything else runs, so that early failures are caught too. */
export type StartCrashReports = (config: CrashReportsConfig) => void;

/** Gives the id of the report; nothing while the service is off. The details must hold no secrets. */
export type ReportCrash = (error: unknown, details?: Record<string, unknown>) => string | undefined;

export type SetCrashReportUser = (user: CrashReportUser | null) => void;

export type SendCrashFeedback = (feedback: CrashFeedback) => void;

/** From now on each change of route starts a trace. */
export type RegisterRoutingInstrumentation = (navigationContainerRef: unknown) => void;

/** Wraps the root component, after the start. */
export type WithCrashReports = <P extends object>(Root: ComponentType<P>) => ComponentType<P>;
