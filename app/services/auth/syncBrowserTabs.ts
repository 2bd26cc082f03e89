import { getCurrentRoute } from '@/navigation/navigationRef';
import { restartApp } from '@/platform/restart';
import { storage } from '@/services/storage/storage';

import { reloadAccessTokenState } from './tokens/accessTokenState';
import { getTokenClaims } from './tokens/tokenClaims';

const getUserId = (token?: string) => (token ? getTokenClaims(token)?.sub : undefined);

/**
 * Browser tabs share the storage, but not the memory. When another tab signs a user in or out, this tab restarts, so
 * that it does not mix the data of two users.
 */
export function syncBrowserTabs(): void {
  storage.watchOtherTabs('access_token', (previous, current) => {
    if (getUserId(previous) !== getUserId(current)) restartApp();
    else reloadAccessTokenState();
  });
  // Another tab has created the PIN: without a restart, this tab's lock would still let anybody choose a new one.
  storage.watchOtherTabs('pin-code', (previous) => {
    if (!previous && getCurrentRoute()?.name === 'Lock') restartApp();
  });
}
