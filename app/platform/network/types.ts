export interface NetworkState {
  /** Null until the system has reported it. */
  isConnected: boolean | null;
  /** Whether the network has internet access. Null if unknown. */
  isInternetReachable: boolean | null;
}

/** Reports the current state soon after the call, and then every change. Returns an unsubscribe function. */
export type SubscribeToNetwork = (listener: (state: NetworkState) => void) => () => void;
