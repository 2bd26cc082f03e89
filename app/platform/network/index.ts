import { addEventListener } from '@react-native-community/netinfo';

import type { SubscribeToNetwork } from './types';

export const subscribeToNetwork: SubscribeToNetwork = (listener) =>
  addEventListener(({ isConnected, isInternetReachable }) => listener({ isConnected, isInternetReachable }));
