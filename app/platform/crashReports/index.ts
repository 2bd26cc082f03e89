import type * as SdkModule from '@sentry/react-native';
import type { ComponentType } from 'react';

import type {
  ReportCrash,
  SendCrashFeedback,
  SetCrashReportUser,
  StartCrashReports,
  TraceNavigation,
  WithCrashReports,
} from './types';
import { withoutQuery } from './withoutQuery';

type Sdk = typeof SdkModule;

// Loaded by the start: it is large, and builds without an address never need it.
let sdk: Sdk | undefined;
let navigation: ReturnType<Sdk['reactNavigationIntegration']> | undefined;

export const startCrashReports: StartCrashReports = (config) => {
  if (!config.dsn || sdk) return;
  sdk = require('@sentry/react-native') as Sdk;
  navigation = sdk.reactNavigationIntegration();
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
    // Codes and tokens travel in the queries of sign-in addresses.
    beforeBreadcrumb: (breadcrumb) => ({ ...breadcrumb, data: withoutQuery(breadcrumb.data) }),
    beforeSendSpan: (span) => ({ ...span, data: withoutQuery(span.data) ?? {} }),
  });
};

export const reportCrash: ReportCrash = (error, details) =>
  sdk?.captureException(error, details && { extra: details });

export const setCrashReportUser: SetCrashReportUser = (user) =>
  sdk?.setUser(user && { id: user.id, email: user.email, username: user.userName });

export const sendCrashFeedback: SendCrashFeedback = ({ reportId, ...feedback }) => {
  sdk?.captureFeedback({ ...feedback, associatedEventId: reportId });
};

export const traceNavigation: TraceNavigation = (ref) => navigation?.registerNavigationContainer(ref);

export const withCrashReports: WithCrashReports = <P extends object>(Root: ComponentType<P>) =>
  sdk ? (sdk.wrap(Root as ComponentType<Record<string, unknown>>) as ComponentType<P>) : Root;
