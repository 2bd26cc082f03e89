export interface MarketingConfig {
  /** Host of the platform's interface; with an empty host or endpoint id the phone sends no operation. */
  host: string;
  endpointId: string;
}

export type StartMarketing = (config: MarketingConfig) => Promise<void>;

/** Made on the first call, the same ever after, sign-outs included. */
export type GetMarketingDeviceId = () => Promise<string>;

/** True when the platform has accepted the operation. Never rejects and waits 15 s at most. */
export type RunMarketingOperation = (name: string, body: object) => Promise<boolean>;

export interface MarketingPress {
  url: string;
  payload?: string;
}

/** What a pressed notification's data says when it comes from the marketing platform; nothing for any other. */
export type ReadMarketingPress = (data: Record<string, unknown> | undefined) => MarketingPress | undefined;
