import { addEventListener, fetch as fetchState } from '@react-native-community/netinfo';

import type { GetNetworkState, SubscribeToNetwork } from './types';

export const getNetworkState: GetNetworkState = async () => {
  const { isConnected, isInternetReachable } = await fetchState();
  return { isConnected, isInternetReachable };
};

export const subscribeToNetwork: SubscribeToNetwork = (listener) =>
  addEventListener(({ isConnected, isInternetReachable }) => listener({ isConnected, isInternetReachable }));
