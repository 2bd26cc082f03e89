import Constants from 'expo-constants';

import { UnavailableError } from '../UnavailableError';
import type { CanOpenLink, GetInitialLink, OpenAppSettings, OpenLink, SubscribeToLinks } from './types';

const scheme = [Constants.expoConfig?.scheme].flat()[0];
const ownPrefix = `${scheme}://`;
const listeners = new Set<(url: string) => void>();

const handedOver = /^(https?|mailto|tel|sms):/i;

export const openLink: OpenLink = async (url) => {
  // No browser knows the app's own scheme; the phone would hand such a link back to the app.
  if (url.startsWith(ownPrefix)) {
    setTimeout(() => listeners.forEach((listener) => listener(url)), 0);
  } else if (/^https?:/i.test(url)) {
    window.open(url, '_blank', 'noopener,noreferrer');
  } else if (handedOver.test(url)) {
    window.location.assign(url);
  } else {
    throw new UnavailableError(`Opening a link of the kind "${url.split(':')[0]}"`);
  }
};

export const canOpenLink: CanOpenLink = async (url) => url.startsWith(ownPrefix) || handedOver.test(url);

// The browser's stand-in for a link that starts the app: "/?link=" and the encoded link of the app's scheme.
// Read while the code loads, since the navigation soon writes its own address into the bar.
const startingLink = new URLSearchParams(window.location.search).get('link');

export const getInitialLink: GetInitialLink = async () =>
  startingLink?.startsWith(ownPrefix) ? startingLink : null;

export const subscribeToLinks: SubscribeToLinks = (listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const openAppSettings: OpenAppSettings = async () => {
  throw new UnavailableError('The page of system settings');
};
