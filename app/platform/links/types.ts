/** Opens a link in the app that serves it (browser, dialler, this app); rejects when there is none. */
export type OpenLink = (url: string) => Promise<void>;

/** The link that started the app, if one did. */
export type GetInitialLink = () => Promise<string | null>;

/** Links that reach the running app; gives the function that ends it. */
export type SubscribeToLinks = (listener: (url: string) => void) => () => void;

/** The app's page in the system settings. */
export type OpenAppSettings = () => Promise<void>;
