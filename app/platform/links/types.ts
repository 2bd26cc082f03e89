/** Opens a link in the browser, the phone app, this app … Rejects if no app supports it. */
export type OpenLink = (url: string) => Promise<void>;

/** The link that opened the app, or null. */
export type GetInitialLink = () => Promise<string | null>;

/** Reports links that are opened while the app runs. Returns an unsubscribe function. */
export type SubscribeToLinks = (listener: (url: string) => void) => () => void;

export type OpenAppSettings = () => Promise<void>;
