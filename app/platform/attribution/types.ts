export interface AttributionLink {
  /** False if the app was not opened by a link. */
  isFound: boolean;
  /** The parameters of the link. "link" contains the URL itself. */
  parameters: Record<string, string>;
}

export interface InviteLinkRequest {
  channel: string;
  campaign: string;
  parameters: Record<string, string | undefined>;
}

/**
 * Resolves when the service has started. After an error it can be called again. Without a key the service
 * stays off and all calls do nothing. The browser version sends its reports to the sandbox and needs no key.
 * Values that were set before the start are sent at the start.
 */
export type StartAttribution = (developerKey: string) => Promise<void>;

export type ReportAttributionEvent = (name: string, parameters: Record<string, unknown>) => Promise<void>;

export type SetAttributionUser = (userId: string) => void;

/** The push token, which the service uses to notice that the app was uninstalled. */
export type SetUninstallToken = (pushToken: string) => void;

/** The template for links of `createInviteLink`. `onSet` is called when the service has accepted it. */
export type SetInviteTemplate = (templateId: string, onSet: () => void) => void;

/** Rejects if the service is off or does not respond. */
export type CreateInviteLink = (request: InviteLinkRequest) => Promise<string>;

/** Subscribe before the start: a link that led to the installation is reported only once. */
export type SubscribeToAttributionLinks = (listener: (link: AttributionLink) => void) => () => void;
