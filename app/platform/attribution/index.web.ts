/*
 * Browser version of the attribution, which reports to the sandbox and builds invite links itself.
 * `startAttribution` opens the gate in `report`; before that, events and tokens are dropped and
 * `createInviteLink` rejects. The user id can be set at any time and is added to the reports that
 * follow.
 */
import Constants from 'expo-constants';

import { reportToSandbox } from '../sandboxReport';
import { UnavailableError } from '../UnavailableError';
import type {
  CreateInviteLink,
  ReportAttributionEvent,
  SetAttributionUser,
  SetInviteTemplate,
  SetUninstallToken,
  StartAttribution,
  SubscribeToAttributionLinks,
} from './types';

let isStarted = false;
let currentUserId: string | undefined;

const report = async (content: object) => {
  if (isStarted) await reportToSandbox('attribution', { userId: currentUserId, ...content });
};

export const startAttribution: StartAttribution = async () => {
  if (isStarted) return;
  // Set before the report, because `report` sends nothing while it is false.
  isStarted = true;
  await report({ type: 'start' });
};

export const reportAttributionEvent: ReportAttributionEvent = (name, parameters) =>
  report({ type: 'event', name, parameters });

export const setAttributionUser: SetAttributionUser = (userId) => {
  currentUserId = userId;
};

/**
 * Reports only that a token was set, not the token itself.
 */
export const setUninstallToken: SetUninstallToken = () => void report({ type: 'uninstallToken' });

export const setInviteTemplate: SetInviteTemplate = () => {};

/** A link with the app's own scheme, because there is no attribution service in the browser. */
export const createInviteLink: CreateInviteLink = async ({ channel, campaign, parameters }) => {
  if (!isStarted) throw new UnavailableError('The attribution service');
  await report({ type: 'inviteLink', channel, campaign });
  const query = new URLSearchParams();
  // Undefined and empty values are left out: `{ a: '1', b: undefined, c: '' }` becomes "a=1".
  // `URLSearchParams` would write undefined as text.
  for (const [name, value] of Object.entries(parameters)) if (value) query.set(name, value);
  // The scheme in the Expo configuration can be a string or a list. Wrapping and flattening
  // handles both: 'one' and ['one', 'two'] each give 'one'.
  return `${[Constants.expoConfig?.scheme].flat()[0]}://af-internal?${query}`;
};

// Links of the attribution service only work on phones.
export const subscribeToAttributionLinks: SubscribeToAttributionLinks = () => () => {};
