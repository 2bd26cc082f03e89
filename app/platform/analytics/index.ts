/*
 * Sends events, profiles and ecommerce actions to the AppMetrica SDK, which is loaded and
 * activated by the first start that has a key. Until then `sdk` is undefined, and each reporting
 * function checks it: events and ecommerce actions are dropped, while the user id and the latest
 * profile wait in module variables. The start hands the waiting id to the activation and reports
 * the waiting profile right after it.
 */
import type * as SdkModule from '@appmetrica/react-native-analytics';

import type {
  AnalyticsProfile,
  EcommerceEvent,
  ReportAnalyticsEvent,
  ReportAnalyticsProfile,
  ReportEcommerceEvent,
  SetAnalyticsUser,
  StartAnalytics,
} from './types';

type Sdk = typeof SdkModule;

// Loaded by `startAnalytics`, so that builds without a key and tests never import the SDK.
let sdk: Sdk | undefined;
let earlyUserId: string | undefined;
let earlyProfile: AnalyticsProfile | undefined;

/**
 * Once `sdk` is set, further calls return at once, so the config of the first successful start
 * stays in force. `sdk` is assigned only after `activate` has returned: if that throws, the start
 * can be tried again.
 */
export const startAnalytics: StartAnalytics = (config) => {
  if (!config.apiKey || sdk) return;
  const loaded = require('@appmetrica/react-native-analytics') as Sdk;
  loaded.default.activate({
    apiKey: config.apiKey,
    appVersion: config.appVersion,
    userProfileID: earlyUserId ?? config.userId,
    sessionTimeout: config.sessionTimeoutSeconds,
    firstActivationAsUpdate: config.isKnownInstall,
    statisticsSending: config.isSendingAllowed,
    logs: true,
    crashReporting: true,
    nativeCrashReporting: true,
    appOpenTrackingEnabled: true,
    sessionsAutoTracking: true,
  });
  sdk = loaded;
  // Has to come after the assignment of `sdk`, because `reportAnalyticsProfile` returns early
  // without it.
  if (earlyProfile) reportAnalyticsProfile(earlyProfile);
};

export const reportAnalyticsEvent: ReportAnalyticsEvent = (name, parameters) =>
  sdk?.default.reportEvent(name, parameters);

/**
 * The id is kept even without the SDK, and at the start it wins over `config.userId`.
 */
export const setAnalyticsUser: SetAnalyticsUser = (userId) => {
  earlyUserId = userId;
  sdk?.default.setUserProfileID(userId);
};

export const reportAnalyticsProfile: ReportAnalyticsProfile = (profile) => {
  // Profiles are not merged: of two calls before the start, only the second one is sent.
  earlyProfile = profile;
  if (!sdk) return;
  const { Attributes, UserProfile } = sdk;
  const record = new UserProfile();
  const { userName, areNotificationsEnabled, custom = {}, customUnlessSet = {} } = profile;
  // The comparison with undefined lets an empty name through, and below it a false for
  // notifications, so both can overwrite an earlier value.
  if (userName !== undefined) record.apply(Attributes.userName().withValue(userName));
  if (areNotificationsEnabled !== undefined) {
    record.apply(Attributes.notificationsEnabled().withValue(areNotificationsEnabled));
  }
  for (const [key, value] of Object.entries(custom)) {
    record.apply(
      typeof value === 'boolean'
        ? Attributes.customBoolean(key).withValue(value)
        : Attributes.customString(key).withValue(value),
    );
  }
  for (const [key, value] of Object.entries(customUnlessSet)) {
    record.apply(Attributes.customString(key).withValueIfUndefined(value));
  }
  sdk.default.reportUserProfile(record);
};

/**
 * Takes the loaded SDK as a parameter, because the import at the top provides only types and has
 * no value at run time.
 */
function toSdkEvent({ ECommerce }: Sdk, event: EcommerceEvent) {
  switch (event.type) {
    case 'showScreen':
      return ECommerce.showScreenEvent(event.screen);
    case 'showProduct':
      return ECommerce.showProductDetailsEvent(event.product, event.referrer);
    case 'addToCart':
      return ECommerce.addCartItemEvent(event.item);
    case 'removeFromCart':
      return ECommerce.removeCartItemEvent(event.item);
    case 'beginCheckout':
      return ECommerce.beginCheckoutEvent(event.order);
    case 'purchase':
      return ECommerce.purchaseEvent(event.order);
  }
}

export const reportEcommerceEvent: ReportEcommerceEvent = (event) => {
  if (sdk) sdk.default.reportECommerce(toSdkEvent(sdk, event));
};
