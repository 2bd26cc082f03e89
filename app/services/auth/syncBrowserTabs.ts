import { getCurrentRoute } from '@/navigation/navigationRef';
import { restartApp } from '@/platform/restart';
import { storage } from '@/services/storage/storage';

import { takeStoredToken } from './tokens/accessTokenState';
import { getTokenClaims } from './tokens/tokenClaims';

const getUserId = (token?: string) => (token ? getTokenClaims(token)?.sub : undefined);

/**
 * The browser's tabs share the stores, yet each has a memory of its own. When another one has signed the user out, or
 * one in, this tab begins anew, so that nothing of theirs meets the next user's.
 */
export function syncBrowserTabs(): void {
  storage.watchOtherTabs('access_token', (former, present) => {
    if (getUserId(former) !== getUserId(present)) restartApp();
    else takeStoredToken();
  });
  // A lock that goes on asking for a new PIN would let anybody choose one.
  storage.watchOtherTabs('pin-code', (former) => {
    if (!former && getCurrentRoute()?.name === 'Lock') restartApp();
  });
}
