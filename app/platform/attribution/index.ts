/*
 * Connects the app to the AppsFlyer SDK: start, events, user id, push token, invite links and
 * incoming links. The SDK goes through two stages, loaded (`sdk` is set) and started (`isStarted`
 * is true). User id, token and template only need the first stage and are remembered until then,
 * while events and invite links need the second. Incoming links pass from one SDK handler to all
 * functions in `listeners`.
 */
import type * as SdkModule from 'react-native-appsflyer';

import { UnavailableError } from '../UnavailableError';
import { withTimeout } from '../withTimeout';
import type {
  AttributionLink,
  CreateInviteLink,
  ReportAttributionEvent,
  SetAttributionUser,
  SetInviteTemplate,
  SetUninstallToken,
  StartAttribution,
  SubscribeToAttributionLinks,
} from './types';

type Sdk = typeof SdkModule.default;

const SERVICE = 'The attribution service';
const RESPONSE_TIMEOUT_MS = 15_000;

// Loaded by `startAttribution`, so that builds without a key and tests never import the SDK.
let sdk: Sdk | undefined;
let isStarted = false;
/**
 * Here and in `uninstallToken`, an empty string means that nothing has been set yet.
 */
let currentUserId = '';
let inviteTemplate: Parameters<SetInviteTemplate> | undefined;
let uninstallToken = '';
const listeners = new Set<(link: AttributionLink) => void>();

// Without a callback the SDK writes to the console.
const ignoreResponse = () => {};

/**
 * Prepares the SDK before `initSdk` is called: the link handler is in place when the first link
 * arrives, and the values set so far are handed over. Later changes reach the SDK directly through
 * the setters.
 */
function loadSdk(): Sdk {
  const loaded = (require('react-native-appsflyer') as typeof SdkModule).default;
  loaded.onDeepLink(({ deepLinkStatus, data }) => {
    const link = { isFound: deepLinkStatus === 'FOUND', parameters: data ?? {} };
    listeners.forEach((listener) => listener(link));
  });
  if (inviteTemplate) loaded.setAppInviteOneLinkID(...inviteTemplate);
  if (currentUserId) loaded.setCustomerUserId(currentUserId, ignoreResponse);
  if (uninstallToken) loaded.updateServerUninstallToken(uninstallToken, ignoreResponse);
  return loaded;
}

export const startAttribution: StartAttribution = async (developerKey) => {
  if (!developerKey || isStarted) return;
  // After a failed start the loaded SDK is used again, so a retry does not register a second link
  // handler.
  sdk ??= loadSdk();
  const started = sdk.initSdk({
    devKey: developerKey,
    isDebug: false,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: 10,
  });
  await withTimeout(started, RESPONSE_TIMEOUT_MS, SERVICE);
  // Reached only if the SDK answered in time. After an error or a timeout it stays false, and the
  // next call runs `initSdk` again.
  isStarted = true;
};

export const reportAttributionEvent: ReportAttributionEvent = async (name, parameters) => {
  // Before the start the event is dropped and the promise still resolves; after it, a failure or
  // timeout rejects.
  if (sdk && isStarted) await withTimeout(sdk.logEvent(name, parameters), RESPONSE_TIMEOUT_MS, SERVICE);
};

export const setAttributionUser: SetAttributionUser = (userId) => {
  currentUserId = userId;
  sdk?.setCustomerUserId(userId, ignoreResponse);
};

export const setUninstallToken: SetUninstallToken = (pushToken) => {
  uninstallToken = pushToken;
  sdk?.updateServerUninstallToken(pushToken, ignoreResponse);
};

export const setInviteTemplate: SetInviteTemplate = (templateId, onSet) => {
  if (!templateId) return;
  // Both arguments are kept as a tuple, so that `loadSdk` can spread them into the same call
  // later.
  inviteTemplate = [templateId, onSet];
  sdk?.setAppInviteOneLinkID(templateId, onSet);
};

export const createInviteLink: CreateInviteLink = async ({ channel, campaign, parameters }) => {
  if (!sdk || !isStarted) throw new UnavailableError(SERVICE);
  const { generateInviteLink } = sdk;
  // Turns the two callbacks of the SDK into a promise. If neither is called, the timeout below
  // ends the wait.
  const link = new Promise<string>((resolve, reject) =>
    generateInviteLink(
      { channel, campaign, userParams: parameters },
      (result) => resolve(String(result)),
      (error) => reject(new Error(`${SERVICE} could not create a link`, { cause: error })),
    ),
  );
  return withTimeout(link, RESPONSE_TIMEOUT_MS, SERVICE);
};

export const subscribeToAttributionLinks: SubscribeToAttributionLinks = (listener) => {
  // In a set, a function that is added twice is still called once per link, and the first
  // unsubscribe removes it.
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};
