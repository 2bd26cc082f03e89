/**
 * Deletes the cookies of the app's HTTP stack and tells whether there were any.
 * A browser lets scripts delete only what they can see: HTTP-only cookies end with the service's own logout.
 */
export type ClearCookies = () => Promise<boolean>;
