/*
 * Sends errors, traces and user feedback to Sentry, after passing their texts through the
 * `cleanText` of the config. `startCrashReports` loads the SDK and creates the navigation
 * integration; without it the other functions do nothing, and `withCrashReports` returns the
 * component as it is. Calls made before the start are not kept.
 */
import type * as SdkModule from '@sentry/react-native';
import type { ComponentType } from 'react';

import { cleanData } from './cleanData';
import type {
  ReportCrash,
  SendCrashFeedback,
  SetCrashReportUser,
  StartCrashReports,
  RegisterRoutingInstrumentation,
  WithCrashReports,
} from './types';

type Sdk = typeof SdkModule;

// Loaded by `startCrashReports`: the SDK is large, and builds without a DSN never need it.
let sdk: Sdk | undefined;
let navigation: ReturnType<Sdk['reactNavigationIntegration']> | undefined;

export const startCrashReports: StartCrashReports = (config) => {
  if (!config.dsn || sdk) return;
  sdk = require('@sentry/react-native') as Sdk;
  // Created before `init`, which receives it in `integrations`. It is also kept in the module,
  // because the navigation container is registered later.
  navigation = sdk.reactNavigationIntegration();
  const { cleanText } = config;
  // Passes undefined and empty texts through, so `cleanText` is never called without a text.
  const cleanOptional = (text?: string) => text && cleanText(text);
  sdk.init({
    dsn: config.dsn,
    environment: config.environment,
    release: config.release,
    dist: config.distribution,
    sampleRate: config.errorSampleRate,
    tracesSampleRate: config.traceSampleRate,
    tracePropagationTargets: config.tracedAddresses,
    ignoreErrors: config.ignoredErrors,
    ignoreTransactions: [new URL(config.dsn).host],
    normalizeDepth: config.dataDepth,
    attachStacktrace: true,
    sendDefaultPii: false,
    integrations: [navigation],
    // Cleans the message of each error in the event, including linked causes, by changing the
    // event in place.
    beforeSend: (event) => {
      event.exception?.values?.forEach((error) => {
        error.value = cleanOptional(error.value);
      });
      return event;
    },
    // URLs of the sign-in contain codes and tokens in their query.
    beforeBreadcrumb: ({ data, message, ...breadcrumb }) => ({
      ...breadcrumb,
      message: cleanOptional(message),
      data: cleanData(data, cleanText),
    }),
    // Spans must have data, hence the empty object where `cleanData` returns undefined.
    beforeSendSpan: (span) => ({
      ...span,
      description: cleanOptional(span.description),
      data: cleanData(span.data, cleanText) ?? {},
    }),
  });
};

/**
 * Returns the id of the report, which `sendCrashFeedback` takes as `reportId`, or undefined while
 * the SDK is not loaded.
 */
export const reportCrash: ReportCrash = (error, details) =>
  sdk?.captureException(error, details && { extra: details });

/**
 * Null is passed on as it is and removes the user from later reports.
 */
export const setCrashReportUser: SetCrashReportUser = (user) =>
  sdk?.setUser(user && { id: user.id, email: user.email, username: user.userName });

export const sendCrashFeedback: SendCrashFeedback = ({ reportId, ...feedback }) => {
  sdk?.captureFeedback({ ...feedback, associatedEventId: reportId });
};

/**
 * Has an effect only after the start, which creates `navigation`.
 */
export const registerRoutingInstrumentation: RegisterRoutingInstrumentation = (ref) =>
  navigation?.registerNavigationContainer(ref);

/**
 * Decides at the moment of the call: a component passed in before `startCrashReports` stays
 * unwrapped, even if the SDK is loaded later.
 */
export const withCrashReports: WithCrashReports = <P extends object>(Root: ComponentType<P>) =>
  sdk ? (sdk.wrap(Root as ComponentType<Record<string, unknown>>) as ComponentType<P>) : Root;
