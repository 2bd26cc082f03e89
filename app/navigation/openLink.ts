import { openLink as openSystemLink } from '@/platform/links';
import { aLogger } from '@/services/logger/aLogger';
import { toDialString } from '@/services/utils/phones';

import { APP_LINK_PREFIX } from './linkingTable';

/** These URL schemes can run code or read files. */
const refusedSchemes = new Set(['javascript', 'data', 'file', 'vbscript', 'blob', 'content', 'intent']);

const schemeOf = (url: string) => url.match(/^([a-z][a-z\d+.-]*):/i)?.[1]?.toLowerCase();

/** Removes control characters, which browsers ignore inside a scheme: "java\nscript:" would pass the check. */
export const cleanAddress = (address: string): string =>
  address.replace(/[\u0000-\u0020\u007f]+/g, (blank) => (blank === ' ' ? ' ' : '')).trim();

/**
 * Links in the app's own content may show any web page inside the app; links and pushes from outside only our own.
 */
export type LinkSource = 'content' | 'outside';

/** The system returns a link into the app without its source, so links from content are remembered here. */
const contentLinks = new Set<string>();

/** Whether the link was opened from the app's content. True only once for each opening. */
export const takeContentLink = (url: string): boolean => contentLinks.delete(url);

/**
 * Opens a URL that comes from content, a push or a link; use nothing else for these. Rejects when it is no URL, when
 * its scheme is refused or when no app can open it.
 */
export async function openLink(address: string, source: LinkSource = 'outside'): Promise<void> {
  const url = cleanAddress(address);
  const scheme = schemeOf(url);
  if (!scheme || refusedSchemes.has(scheme)) throw new Error('Refused to open a link of this kind');
  if (source === 'content' && url.startsWith(APP_LINK_PREFIX)) contentLinks.add(url);
  await openSystemLink(url);
}

/** Logs a failure, for callers that cannot show it. */
export const tryToOpenLink = (address: string, source?: LinkSource): Promise<void> =>
  openLink(address, source).catch(
    (failure) => void aLogger.warn(failure, 'Warning: a link could not be opened'),
  );

/** Keeps only "+" and digits: other characters in an external number could be a command for the phone. */
export const toPhoneLink = (phone: string): string => `tel:${toDialString(phone)}`;

/** Opens the phone's dialler with the number, in whatever format it is written. */
export const dial = (phone: string): void => void tryToOpenLink(toPhoneLink(phone));

/** Only web pages may be shown inside the app. */
export function isWebAddress(address: string): boolean {
  const scheme = schemeOf(address.trim());
  return scheme === 'http' || scheme === 'https';
}
