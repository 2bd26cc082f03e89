export interface MarketingConfig {
  /** Host of the platform's API. If `host` or `endpointId` is empty, the phone sends nothing. */
  host: string;
  endpointId: string;
}

export type StartMarketing = (config: MarketingConfig) => Promise<void>;

/** Created by the first call. It never changes, not even at sign-out. */
export type GetMarketingDeviceId = () => Promise<string>;

/** Resolves to true if the platform has accepted the operation. Never rejects. The timeout is 15 s. */
export type RunMarketingOperation = (name: string, body: object) => Promise<boolean>;

export interface MarketingTap {
  url: string;
  payload?: string;
}

/** Returns undefined if the notification is not from the marketing platform. */
export type ReadMarketingTap = (data: Record<string, unknown> | undefined) => MarketingTap | undefined;
