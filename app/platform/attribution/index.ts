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
const ANSWER_LIMIT = 15_000;

// Loaded by the start: builds without a key, and the tests, never touch the SDK.
let sdk: Sdk | undefined;
let isStarted = false;
let currentUserId = '';
let inviteTemplate: Parameters<SetInviteTemplate> | undefined;
let uninstallToken = '';
const listeners = new Set<(link: AttributionLink) => void>();

// The SDK writes to the console where it gets no callback.
const ignoreAnswer = () => {};

function loadSdk(): Sdk {
  const loaded = (require('react-native-appsflyer') as typeof SdkModule).default;
  loaded.onDeepLink(({ deepLinkStatus, data }) => {
    const link = { isFound: deepLinkStatus === 'FOUND', parameters: data ?? {} };
    listeners.forEach((listener) => listener(link));
  });
  if (inviteTemplate) loaded.setAppInviteOneLinkID(...inviteTemplate);
  if (currentUserId) loaded.setCustomerUserId(currentUserId, ignoreAnswer);
  if (uninstallToken) loaded.updateServerUninstallToken(uninstallToken, ignoreAnswer);
  return loaded;
}

export const startAttribution: StartAttribution = async (developerKey) => {
  if (!developerKey || isStarted) return;
  sdk ??= loadSdk();
  const started = sdk.initSdk({
    devKey: developerKey,
    isDebug: false,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: 10,
  });
  await withTimeout(started, ANSWER_LIMIT, SERVICE);
  isStarted = true;
};

export const reportAttributionEvent: ReportAttributionEvent = async (name, parameters) => {
  if (sdk && isStarted) await withTimeout(sdk.logEvent(name, parameters), ANSWER_LIMIT, SERVICE);
};

export const setAttributionUser: SetAttributionUser = (userId) => {
  currentUserId = userId;
  sdk?.setCustomerUserId(userId, ignoreAnswer);
};

export const setUninstallToken: SetUninstallToken = (pushToken) => {
  uninstallToken = pushToken;
  sdk?.updateServerUninstallToken(pushToken, ignoreAnswer);
};

export const setInviteTemplate: SetInviteTemplate = (templateId, onSet) => {
  if (!templateId) return;
  inviteTemplate = [templateId, onSet];
  sdk?.setAppInviteOneLinkID(templateId, onSet);
};

export const createInviteLink: CreateInviteLink = async ({ channel, campaign, parameters }) => {
  if (!sdk || !isStarted) throw new UnavailableError(SERVICE);
  const { generateInviteLink } = sdk;
  const link = new Promise<string>((resolve, reject) =>
    generateInviteLink(
      { channel, campaign, userParams: parameters },
      (result) => resolve(String(result)),
      (error) => reject(new Error(`${SERVICE} made no link`, { cause: error })),
    ),
  );
  return withTimeout(link, ANSWER_LIMIT, SERVICE);
};

export const subscribeToAttributionLinks: SubscribeToAttributionLinks = (listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};
