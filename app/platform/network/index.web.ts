import type { NetworkState, SubscribeToNetwork } from './types';

// The browser's own flag only: probing an address would fill the console with failed requests.
const readState = (): NetworkState => ({
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
});

export const subscribeToNetwork: SubscribeToNetwork = (listener) => {
  const notify = () => listener(readState());
  const first = setTimeout(notify, 0);
  window.addEventListener('online', notify);
  window.addEventListener('offline', notify);
  return () => {
    clearTimeout(first);
    window.removeEventListener('online', notify);
    window.removeEventListener('offline', notify);
  };
};
