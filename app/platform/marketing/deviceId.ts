import { openStore } from '../keyValueStore';
import { randomId } from '../random';
import type { GetMarketingDeviceId } from './types';

const KEY = 'deviceId';

export const getMarketingDeviceId: GetMarketingDeviceId = async () => {
  // A store of its own: the app's stores are emptied at sign-out.
  const store = openStore('marketing');
  const known = store.getString(KEY);
  if (known) return known;
  const made = randomId();
  store.set(KEY, made);
  return made;
};
