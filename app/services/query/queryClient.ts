import { type DefaultOptions, onlineManager, QueryClient } from '@tanstack/react-query';

import { subscribeToNetwork } from '@/platform/network';

export const queryConfig: DefaultOptions = {
  queries: { retryOnMount: false, refetchOnWindowFocus: false, refetchOnReconnect: true, retry: 1 },
  // Without a network a change fails at once: nothing is held back and sent later, when nobody expects it.
  mutations: { networkMode: 'always', retry: false },
};

/** The app's one query cache: everything that the screens know from the backend. */
export const queryClient = new QueryClient({ defaultOptions: queryConfig });

/** Without a network the cache holds new fetches back and sends them when it returns. */
export function subscribeOnNetworkRestoration(): void {
  onlineManager.setEventListener((setOnline) =>
    subscribeToNetwork(({ isConnected }) => setOnline(isConnected === true)),
  );
}
