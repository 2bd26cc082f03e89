import { useEffect, useState } from 'react';

import { subscribeToNetwork } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';

/** Both fields are null until the system has reported the state. */
export function useNetworkState(): NetworkState {
  const [state, setState] = useState<NetworkState>({ isConnected: null, isInternetReachable: null });
  useEffect(() => subscribeToNetwork(setState), []);
  return state;
}
