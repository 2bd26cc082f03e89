import { type DefaultOptions, onlineManager, QueryClient } from '@tanstack/react-query';

import { subscribeToNetwork } from '@/platform/network';

export const queryConfig: DefaultOptions = {
  queries: { retryOnMount: false, refetchOnWindowFocus: false, refetchOnReconnect: true, retry: 1 },
  // Offline mutations fail at once instead of being queued and sent later.
  mutations: { networkMode: 'always', retry: false },
};

export const queryClient = new QueryClient({ defaultOptions: queryConfig });

/** Pauses queries while offline and resumes them when the network is back. */
export function subscribeOnNetworkRestoration(): void {
  onlineManager.setEventListener((setOnline) =>
    subscribeToNetwork(({ isConnected }) => setOnline(isConnected === true)),
  );
}
