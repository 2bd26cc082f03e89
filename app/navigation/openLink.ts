import { openLink as openSystemLink } from '@/platform/links';
import { aLogger } from '@/services/logger/aLogger';
import { toDialString } from '@/services/utils/phones';

import { APP_LINK_PREFIX } from './linkingTable';

/** Schemes that would run code or read files in whatever opens them. */
const refusedSchemes = new Set(['javascript', 'data', 'file', 'vbscript', 'blob', 'content', 'intent']);

const schemeOf = (url: string) => url.match(/^([a-z][a-z\d+.-]*):/i)?.[1]?.toLowerCase();

/** The address as it is opened. Browsers skip control characters inside a scheme, so "java\nscript:" would slip through. */
export const cleanAddress = (address: string): string =>
  address.replace(/[\u0000-\u0020\u007f]+/g, (blank) => (blank === ' ' ? ' ' : '')).trim();

/** What the app itself shows may open any page inside it; a link or a push from outside only our own. */
export type LinkSource = 'content' | 'outside';

/** The system hands a link into the app back like a stranger's. */
const contentLinks = new Set<string>();

/** Whether the app's content has opened this link, which has now come back. */
export const takeContentLink = (url: string): boolean => contentLinks.delete(url);

/**
 * The one way to open an address that comes from content, a push or a link.
 * Rejects when the address is none, when its scheme is refused or when nothing can open it.
 */
export async function openLink(address: string, source: LinkSource = 'outside'): Promise<void> {
  const url = cleanAddress(address);
  const scheme = schemeOf(url);
  if (!scheme || refusedSchemes.has(scheme)) throw new Error('Refused to open a link of this kind');
  if (source === 'content' && url.startsWith(APP_LINK_PREFIX)) contentLinks.add(url);
  await openSystemLink(url);
}

/** For callers that have nobody to tell when the link cannot be opened. */
export const tryToOpenLink = (address: string, source?: LinkSource): Promise<void> =>
  openLink(address, source).catch(
    (failure) => void aLogger.warn(failure, 'Warning: a link could not be opened'),
  );

/** Only "+" and digits get through: a number from outside can carry no command for the phone. */
export const toPhoneLink = (phone: string): string => `tel:${toDialString(phone)}`;

/** Hands a number, however it is written, to the phone's dialler. */
export const dial = (phone: string): void => void tryToOpenLink(toPhoneLink(phone));

/** Pages shown inside the app come from the web only. */
export function isWebAddress(address: string): boolean {
  const scheme = schemeOf(address.trim());
  return scheme === 'http' || scheme === 'https';
}
