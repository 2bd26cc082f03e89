export interface AttributionLink {
  /** False when the service found no link behind the start of the app. */
  isFound: boolean;
  /** The link's parameters, and under "link" the text of the link itself. */
  parameters: Record<string, string>;
}

export interface InviteLinkRequest {
  channel: string;
  campaign: string;
  parameters: Record<string, string | undefined>;
}

/**
 * Resolves once the service runs; may be tried again after a failure. With an empty key nothing starts,
 * and every other call does nothing; the browser reports to the sandbox without a key. What was set before
 * the start is handed over at the start.
 */
export type StartAttribution = (developerKey: string) => Promise<void>;

export type ReportAttributionEvent = (name: string, parameters: Record<string, unknown>) => Promise<void>;

export type SetAttributionUser = (userId: string) => void;

/** The device's push token, by which the service notices that the app was removed. */
export type SetUninstallToken = (pushToken: string) => void;

/** The template of the links that `createInviteLink` makes; `onSet` follows once the service has it. */
export type SetInviteTemplate = (templateId: string, onSet: () => void) => void;

/** Rejects when the service is off or does not answer. */
export type CreateInviteLink = (request: InviteLinkRequest) => Promise<string>;

/** Subscribe before the start: the link behind a fresh install is told only once. */
export type SubscribeToAttributionLinks = (listener: (link: AttributionLink) => void) => () => void;
