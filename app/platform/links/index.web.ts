import Constants from 'expo-constants';

import { UnavailableError } from '../UnavailableError';
import type { GetInitialLink, OpenAppSettings, OpenLink, SubscribeToLinks } from './types';

const scheme = [Constants.expoConfig?.scheme].flat()[0];
const ownPrefix = `${scheme}://`;
const listeners = new Set<(url: string) => void>();

const systemLink = /^(https?|mailto|tel|sms):/i;

export const openLink: OpenLink = async (url) => {
  // Browsers cannot open the app's own scheme. A phone would send such a link back to the app.
  if (url.startsWith(ownPrefix)) {
    setTimeout(() => listeners.forEach((listener) => listener(url)), 0);
  } else if (/^https?:/i.test(url)) {
    window.open(url, '_blank', 'noopener,noreferrer');
  } else if (systemLink.test(url)) {
    window.location.assign(url);
  } else {
    throw new UnavailableError(`Opening a link of the kind "${url.split(':')[0]}"`);
  }
};

/**
 * Deep links in the browser: "/?link=" and the encoded link with the app's scheme. After a reload, or from a
 * bookmark, the path of the page is the link.
 */
function readStartingLink(): string | null {
  const { pathname, search } = window.location;
  if (pathname !== '/') return `${ownPrefix}${pathname.slice(1)}${search}`;
  const link = new URLSearchParams(search).get('link');
  return link?.startsWith(ownPrefix) ? link : null;
}

// Read when this module loads, because React Navigation soon replaces the URL of the page.
const startingLink = readStartingLink();

export const getInitialLink: GetInitialLink = async () => startingLink;

export const subscribeToLinks: SubscribeToLinks = (listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const openAppSettings: OpenAppSettings = async () => {
  throw new UnavailableError('The system settings');
};
