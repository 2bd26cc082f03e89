import type { NetworkState, SubscribeToNetwork } from './types';

// Only the browser's own flag: test requests would fill the console with errors while offline.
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
