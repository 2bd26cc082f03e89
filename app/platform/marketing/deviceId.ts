import { openStore } from '../keyValueStore';
import { randomId } from '../random';
import type { GetMarketingDeviceId } from './types';

const KEY = 'deviceId';

export const getMarketingDeviceId: GetMarketingDeviceId = async () => {
  // A separate store, because the app's own stores are cleared at sign-out.
  const store = openStore('marketing');
  const known = store.getString(KEY);
  if (known) return known;
  const made = randomId();
  store.set(KEY, made);
  return made;
};
