/**
 * Deletes the cookies of the app's HTTP client. Resolves to whether there were any. In a browser, scripts
 * cannot delete HTTP-only cookies: only the logout of the service does.
 */
export type ClearCookies = () => Promise<boolean>;
