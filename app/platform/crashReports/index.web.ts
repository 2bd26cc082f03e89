/*
 * Browser version of the crash reports, which sends errors and feedback to the sandbox. The stored
 * `config` also marks the start: without it, nothing is sent. After the start, uncaught errors and
 * unhandled rejections of the page take the same way through `reportCrash` as errors reported by
 * the app.
 */
import { randomId } from '../random';
import { reportToSandbox } from '../sandboxReport';
import type {
  CrashReportsConfig,
  CrashReportUser,
  ReportCrash,
  SendCrashFeedback,
  SetCrashReportUser,
  StartCrashReports,
  RegisterRoutingInstrumentation,
  WithCrashReports,
} from './types';

let config: CrashReportsConfig | undefined;
let currentUser: CrashReportUser | null = null;

export const startCrashReports: StartCrashReports = (given) => {
  // Keeps a second call from adding the listeners again, which would report each error twice.
  if (config) return;
  config = given;
  window.addEventListener('error', ({ error }) => reportCrash(error));
  window.addEventListener('unhandledrejection', ({ reason }) => reportCrash(reason));
};

export const reportCrash: ReportCrash = (error, details) => {
  if (!config) return undefined;
  const { cleanText, ignoredErrors } = config;
  // Anything can be thrown, so values that are not errors are turned into text and have no stack.
  const text = error instanceof Error ? error.message : String(error);
  const message = cleanText(text);
  // Compares with the cleaned message, so an ignored text that `cleanText` changes would no longer
  // match.
  if (ignoredErrors.some((text) => message.includes(text))) return undefined;
  const id = randomId().replaceAll('-', '');
  // In many browsers the stack begins with the message. Its original text is replaced there by the
  // cleaned one, so that "Error: No XW8" becomes "Error: No ***" if that is how `cleanText`
  // changes it.
  const stack = error instanceof Error ? error.stack?.replace(text, message) : undefined;
  void reportToSandbox('crash', { id, message, stack, details, userId: currentUser?.id });
  return id;
};

export const setCrashReportUser: SetCrashReportUser = (user) => {
  // Also works before the start; the id is read when a crash is reported.
  currentUser = user;
};

export const sendCrashFeedback: SendCrashFeedback = (feedback) => {
  if (config) void reportToSandbox('crash', { feedback });
};

// The sandbox does not store traces.
export const registerRoutingInstrumentation: RegisterRoutingInstrumentation = () => {};

export const withCrashReports: WithCrashReports = (Root) => Root;
