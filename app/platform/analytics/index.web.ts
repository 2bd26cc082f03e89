/*
 * Browser version of the analytics, which sends its reports to the sandbox instead of an SDK. All
 * of them go through `report`, which drops everything until `isStarted` is true and adds the
 * current user id. A profile given earlier is kept and sent right after the start report.
 */
import { reportToSandbox } from '../sandboxReport';
import type {
  AnalyticsProfile,
  ReportAnalyticsEvent,
  ReportAnalyticsProfile,
  ReportEcommerceEvent,
  SetAnalyticsUser,
  StartAnalytics,
} from './types';

let isStarted = false;
let currentUserId: string | undefined;
let earlyProfile: AnalyticsProfile | undefined;

const report = (content: object) => {
  if (isStarted) void reportToSandbox('analytics', { userId: currentUserId, ...content });
};

export const startAnalytics: StartAnalytics = ({ userId }) => {
  if (isStarted) return;
  // Set before the first report, which `report` would otherwise drop.
  isStarted = true;
  // An id from `setAnalyticsUser` wins; the one from the config only fills the gap.
  currentUserId ??= userId;
  report({ type: 'start' });
  if (earlyProfile) report({ type: 'profile', profile: earlyProfile });
};

export const reportAnalyticsEvent: ReportAnalyticsEvent = (name, parameters) =>
  report({ type: 'event', name, parameters });

export const reportEcommerceEvent: ReportEcommerceEvent = (event) => report({ type: 'ecommerce', event });

export const setAnalyticsUser: SetAnalyticsUser = (userId) => {
  currentUserId = userId;
};

export const reportAnalyticsProfile: ReportAnalyticsProfile = (profile) => {
  earlyProfile = profile;
  report({ type: 'profile', profile });
};
