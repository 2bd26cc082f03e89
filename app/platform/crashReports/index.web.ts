import { randomId } from '../random';
import { reportToSandbox } from '../sandboxReport';
import type {
  CrashReportUser,
  ReportCrash,
  SendCrashFeedback,
  SetCrashReportUser,
  StartCrashReports,
  TraceNavigation,
  WithCrashReports,
} from './types';

let ignoredErrors: string[] | undefined;
let currentUser: CrashReportUser | null = null;

export const startCrashReports: StartCrashReports = (config) => {
  if (ignoredErrors) return;
  ignoredErrors = config.ignoredErrors;
  window.addEventListener('error', ({ error }) => reportCrash(error));
  window.addEventListener('unhandledrejection', ({ reason }) => reportCrash(reason));
};

export const reportCrash: ReportCrash = (error, details) => {
  if (!ignoredErrors) return undefined;
  const message = error instanceof Error ? error.message : String(error);
  if (ignoredErrors.some((text) => message.includes(text))) return undefined;
  const id = randomId().replaceAll('-', '');
  const stack = error instanceof Error ? error.stack : undefined;
  void reportToSandbox('crash', { id, message, stack, details, userId: currentUser?.id });
  return id;
};

export const setCrashReportUser: SetCrashReportUser = (user) => {
  currentUser = user;
};

export const sendCrashFeedback: SendCrashFeedback = (feedback) => {
  if (ignoredErrors) void reportToSandbox('crash', { feedback });
};

// The sandbox keeps no traces.
export const traceNavigation: TraceNavigation = () => {};

export const withCrashReports: WithCrashReports = (Root) => Root;
