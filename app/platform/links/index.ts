import { Linking } from 'react-native';

import type { CanOpenLink, GetInitialLink, OpenAppSettings, OpenLink, SubscribeToLinks } from './types';

export const openLink: OpenLink = async (url) => {
  await Linking.openURL(url);
};

export const canOpenLink: CanOpenLink = (url) => Linking.canOpenURL(url).catch(() => false);

export const getInitialLink: GetInitialLink = () => Linking.getInitialURL();

export const subscribeToLinks: SubscribeToLinks = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

export const openAppSettings: OpenAppSettings = () => Linking.openSettings();
