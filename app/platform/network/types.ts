export interface NetworkState {
  /** There is a network; null while the system has not told yet. */
  isConnected: boolean | null;
  /** That network leads to the internet; null while this is not known. */
  isInternetReachable: boolean | null;
}

/** Tells the present state soon after the call and then every change; gives the function that ends it. */
export type SubscribeToNetwork = (listener: (state: NetworkState) => void) => () => void;
