/*
 * Hands links and the request for the settings screen to React Native's `Linking`, and keeps no
 * state.
 */
import { Linking } from 'react-native';

import type { GetInitialLink, OpenAppSettings, OpenLink, SubscribeToLinks } from './types';

export const openLink: OpenLink = async (url) => {
  // Awaited without a return, so the promise resolves to nothing but still rejects when `openURL`
  // does.
  await Linking.openURL(url);
};

export const getInitialLink: GetInitialLink = () => Linking.getInitialURL();

export const subscribeToLinks: SubscribeToLinks = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

export const openAppSettings: OpenAppSettings = () => Linking.openSettings();
